import type { ViewInstance } from "react-native";

const FIELDS = "input, textarea, select, [role=switch], [role=checkbox], [role=button]";

/** Makes a browser's screen reader read the message after the name of its field. */
export function describeField(wrapper: ViewInstance | null, messageId: string): () => void {
	const field = (wrapper as unknown as HTMLElement | null)?.querySelector(FIELDS);
	field?.setAttribute("aria-describedby", messageId);
	return () => field?.removeAttribute("aria-describedby");
}
