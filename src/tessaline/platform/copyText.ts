import { setStringAsync } from "expo-clipboard";

/** Copies a text to the clipboard, and returns whether that succeeded. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
