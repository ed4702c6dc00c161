/** The parts of a name that was typed into one field. */
export function nameFromText(text: string) {
	const [first = "", ...otherNames] = text.trim().split(/\s+/);
	const last = otherNames.join(" ");
	return { first, last, full: [first, last].filter(Boolean).join(" ") };
}
