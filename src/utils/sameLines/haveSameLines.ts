interface Line {
	name: string;
	quantity?: number | null;
	/** Missing for users who may not see prices. */
	unitPrice?: number | null;
}

/** Below one cent: a unit price may be computed from the total of several and differ slightly. */
const NOTHING = 0.005;
const isSamePrice = (one: Line["unitPrice"], other: Line["unitPrice"]) =>
	typeof one !== "number" || typeof other !== "number" || Math.abs(one - other) < NOTHING;

const isSameLine = (one: Line) => (other: Line) =>
	one.name.trim() === other.name.trim() &&
	(one.quantity ?? 1) === (other.quantity ?? 1) &&
	isSamePrice(one.unitPrice, other.unitPrice);

/** Whether two records have the same line items, in any order. */
export function haveSameLines(one: readonly Line[], other: readonly Line[]): boolean {
	const left = [...other];
	for (const line of one) {
		const at = left.findIndex(isSameLine(line));
		if (at < 0) return false;
		left.splice(at, 1);
	}
	return !left.length;
}
