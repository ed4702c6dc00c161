import type { TextInput } from "react-native";

/** Browsers keep the height of a text area, whatever is typed into it. */
export function fitHeight(element: TextInput | null): void {
	const area = element as unknown as HTMLTextAreaElement | null;
	if (!area) return;
	area.rows = 1;
	area.style.height = "auto";
	area.style.height = `${area.scrollHeight}px`;
}
