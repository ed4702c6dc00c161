/** Joins two versions of a text. If one only adds to the original, the original isn't repeated. */
export function joinTexts(before: string, theirs: string, mine: string): string {
	if (before && mine.startsWith(before)) return theirs + mine.slice(before.length);
	if (before && theirs.startsWith(before)) return mine + theirs.slice(before.length);
	return `${theirs}\n\n${mine}`;
}
