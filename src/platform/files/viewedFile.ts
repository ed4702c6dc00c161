import { createListeners } from "@/utils/listeners";

export interface ViewedFile {
	uri: string;
	type?: string;
}

let currentFile: ViewedFile | undefined;
const listeners = createListeners();

function setCurrentFile(file: ViewedFile | undefined): void {
	currentFile = file;
	listeners.notify();
}

/** The file that the app shows above its screens, on phones without another app for that. */
export const viewedFile = {
	get: () => currentFile,
	show: (file: ViewedFile) => setCurrentFile(file),
	close: () => setCurrentFile(undefined),
	subscribe: listeners.subscribe,
};
