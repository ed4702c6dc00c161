interface JobLine {
	id: string;
	quantity: number;
}
interface JobInvoice {
	invoiceNumber: string;
	lineItems: {
		nodes: readonly { quantity: number; jobLineItem?: { id: string } | null }[];
	};
}

/** Without what subtraction adds in the last digits. */
const exact = (amount: number) => Number(amount.toPrecision(12));

/** Which lines of a job stand on its invoices, and what stands on none, also of a line that has grown since. */
export function findBilled<Line extends JobLine>(
	lines: readonly Line[],
	invoices: readonly JobInvoice[],
): { billed: Line[]; rest: Line[]; invoiceNumbers: string[] } {
	const ids = new Set(lines.map(({ id }) => id));
	const quantities = new Map<string, number>();
	const numbers = new Set<string>();
	for (const { invoiceNumber, lineItems } of invoices)
		for (const { quantity, jobLineItem } of lineItems.nodes) {
			if (!jobLineItem || !ids.has(jobLineItem.id)) continue;
			quantities.set(jobLineItem.id, (quantities.get(jobLineItem.id) ?? 0) + quantity);
			numbers.add(invoiceNumber);
		}
	return {
		billed: lines.filter(({ id }) => quantities.has(id)),
		rest: lines.flatMap((line) => {
			const billed = quantities.get(line.id);
			if (billed === undefined) return line;
			const quantity = exact(line.quantity - billed);
			return quantity > 0 ? { ...line, quantity } : [];
		}),
		invoiceNumbers: [...numbers],
	};
}
