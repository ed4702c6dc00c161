/** The number at the start of a text: "12.5 m" is 12.5. Without one, it is 0. */
export function parseNumber(typed: unknown): number {
	const number = typeof typed === "number" ? typed : Number.parseFloat(String(typed));
	return Number.isFinite(number) ? number : 0;
}
