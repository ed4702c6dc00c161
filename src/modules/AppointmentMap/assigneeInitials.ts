/** "Dana Maria Whitlock" gives "DW". Empty for a name without a word. */
export function initialsOf(fullName: string): string {
	const words = fullName.split(" ").filter(Boolean);
	const [firstName = ""] = words;
	const lastName = words.length > 1 ? (words.at(-1) ?? "") : "";
	// Unlike an index, the spread keeps characters whole that take two places in a string.
	const [firstInitial = ""] = [...firstName];
	const [lastInitial = ""] = [...lastName];
	return `${firstInitial}${lastInitial}`.toUpperCase();
}

/** Shown beside a team's first member: the second one's initials, or the number of further members. */
export const getSecondaryValue = (initials: readonly string[]): string | number =>
	initials.length === 2 ? (initials[1] as string) : initials.length - 1;

export const getSecondaryStringProps = (value: string | number) => ({
	secondaryString: typeof value === "string" ? value : `+${value}`,
	fontSize: typeof value === "number" && value > 9 ? 10 : 12,
});
