export function capitalize(text: string | null | undefined): string {
	if (!text) return "";
	const [first = ""] = text;
	return first.toUpperCase() + text.slice(first.length);
}
