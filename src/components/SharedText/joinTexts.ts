/** Two versions of one text in one: what was added to the end of it stands once, else all of both. */
export function joinTexts(before: string, theirs: string, mine: string): string {
	if (before && mine.startsWith(before)) return theirs + mine.slice(before.length);
	if (before && theirs.startsWith(before)) return mine + theirs.slice(before.length);
	return `${theirs}\n\n${mine}`;
}
