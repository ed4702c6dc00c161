/** "December 14, 2026" for "2026-12-14". */
export const dateInWords = (date: string): string =>
	new Date(date).toLocaleDateString("en-US", { dateStyle: "long", timeZone: "UTC" });
