import { setStringAsync } from "expo-clipboard";

/** Puts a text on the clipboard, and says whether it is there. */
export const copy = (text: string): Promise<boolean> => setStringAsync(text);
