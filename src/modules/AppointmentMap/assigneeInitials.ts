/** "Dana Maria Whitlock" gives "DW"; a name without a word gives nothing. */
export function initialsOf(fullName: string): string {
	const words = fullName.split(" ").filter(Boolean);
	const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
	return ends
		.map((word) => [...(word ?? "")][0] ?? "")
		.join("")
		.toUpperCase();
}

/** Beside the first person of a team: the second one's initials, or how many there are besides. */
export const getSecondaryValue = (initials: readonly string[]): string | number =>
	initials.length === 2 ? (initials[1] as string) : initials.length - 1;

export const getSecondaryStringProps = (value: string | number) => ({
	secondaryString: typeof value === "string" ? value : `+${value}`,
	fontSize: typeof value === "number" && value > 9 ? 10 : 12,
});
