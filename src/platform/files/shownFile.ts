export interface ShownFile {
	uri: string;
	type?: string;
}

let shown: ShownFile | undefined;
const listeners = new Set<() => void>();
const change = (next?: ShownFile) => {
	shown = next;
	for (const tell of listeners) tell();
};

/** The file that the app itself shows over its screens, where the phone has no other app for that. */
export const shownFile = {
	get: () => shown,
	show: (file: ShownFile) => change(file),
	close: () => change(),
	subscribe(listener: () => void): () => void {
		listeners.add(listener);
		return () => listeners.delete(listener);
	},
};
