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

/** The file that the app shows above its screens, on phones without another app for that. */
export const shownFile = {
	get: () => shown,
	show: (file: ShownFile) => change(file),
	close: () => change(),
	subscribe: listen,
};
