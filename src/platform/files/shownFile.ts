import { createListeners } from "@/utils/listeners";

export interface ShownFile {
	uri: string;
	type?: string;
}

let shown: ShownFile | undefined;
const { listen, tell } = createListeners();
const change = (next?: ShownFile) => {
	shown = next;
	tell();
};

/** The file that the app itself shows over its screens, where the phone has no other app for that. */
export const shownFile = {
	get: () => shown,
	show: (file: ShownFile) => change(file),
	close: () => change(),
	subscribe: listen,
};
