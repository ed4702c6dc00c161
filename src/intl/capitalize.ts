export function capitalize(text: string | null | undefined): string {
	if (!text) return "";
	// Not `text[0]`, since a character may consist of two units.
	const [firstCharacter = ""] = text;
	return firstCharacter.toUpperCase() + text.slice(firstCharacter.length);
}
