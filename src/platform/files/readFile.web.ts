/** The content of a file that an address leads to. A file of its own, since it is loaded when the app starts. */
export const readFile = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();
