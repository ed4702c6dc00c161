import type { TextInputInstance } from "react-native";

/** In browsers, a text area's height is fixed, so this adjusts it to the text. */
export function fitHeight(element: TextInputInstance | null): void {
	const textArea = element as unknown as HTMLTextAreaElement | null;
	if (!textArea) return;
	textArea.rows = 1;
	textArea.style.height = "auto";
	textArea.style.height = `${textArea.scrollHeight}px`;
}
