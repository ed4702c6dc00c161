import type { TextInputInstance } from "react-native";

/** In browsers, a text area's height is fixed, so this adjusts it to the text. */
export function fitHeight(element: TextInputInstance | null): void {
	const area = element as unknown as HTMLTextAreaElement | null;
	if (!area) return;
	area.rows = 1;
	area.style.height = "auto";
	area.style.height = `${area.scrollHeight}px`;
}
