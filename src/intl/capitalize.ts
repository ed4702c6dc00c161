export function capitalize(text: string | null | undefined): string {
	if (!text) return "";
	const [first = ""] = text;
	return first.toLocaleUpperCase("en-US") + text.slice(first.length);
}
