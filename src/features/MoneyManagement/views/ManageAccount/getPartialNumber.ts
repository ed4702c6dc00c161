/** Keeps the digits after it in order, whatever the direction of the text around them. */
const LEFT_TO_RIGHT = "\u202A";

/** All but the last four digits as bullets. */
export function getPartialNumber(number: string | undefined): string | undefined {
	if (!number) return undefined;
	return `${"•".repeat(Math.max(number.length - 4, 0))}${LEFT_TO_RIGHT}${number.slice(-4)}`;
}
