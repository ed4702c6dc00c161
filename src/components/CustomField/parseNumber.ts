/** The number that a text begins with: "12.5 m" is 12.5. What begins with none is 0. */
export function parseNumber(typed: unknown): number {
	const number = typeof typed === "number" ? typed : Number.parseFloat(String(typed));
	return Number.isFinite(number) ? number : 0;
}
