interface Line {
	name: string;
	quantity?: number | null;
	/** Missing for users who may not see prices. */
	unitPrice?: number | null;
}

/** Below one cent: a unit price may be computed from the total of several and differ slightly. */
const PRICE_TOLERANCE = 0.005;

function isSamePrice(one: Line["unitPrice"], other: Line["unitPrice"]): boolean {
	if (typeof one !== "number" || typeof other !== "number") return true;
	return Math.abs(one - other) < PRICE_TOLERANCE;
}

const isSameLine = (one: Line, other: Line) =>
	one.name.trim() === other.name.trim() &&
	(one.quantity ?? 1) === (other.quantity ?? 1) &&
	isSamePrice(one.unitPrice, other.unitPrice);

/** Whether two records have the same line items, in any order. */
export function haveSameLines(one: readonly Line[], other: readonly Line[]): boolean {
	const unmatchedLines = [...other];
	for (const line of one) {
		const index = unmatchedLines.findIndex((otherLine) => isSameLine(line, otherLine));
		if (index < 0) return false;
		unmatchedLines.splice(index, 1);
	}
	return unmatchedLines.length === 0;
}
