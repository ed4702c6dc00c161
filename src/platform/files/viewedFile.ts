import { createListeners } from "@/utils/listeners";

export interface ViewedFile {
	uri: string;
	type?: string;
}

let currentFile: ViewedFile | undefined;
const { listen, tell } = createListeners();
const setCurrentFile = (file?: ViewedFile) => {
	currentFile = file;
	tell();
};

/** The file that the app shows above its screens, on phones without another app for that. */
export const viewedFile = {
	get: () => currentFile,
	show: (file: ViewedFile) => setCurrentFile(file),
	close: () => setCurrentFile(),
	subscribe: listen,
};
