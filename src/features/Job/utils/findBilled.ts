interface JobLine {
	id: string;
	name: string;
	quantity: number;
}
interface JobInvoice {
	invoiceNumber: string;
	lineItems: {
		nodes: readonly { name: string; quantity: number; jobLineItem?: { id: string } | null }[];
	};
}

/** Without what subtraction adds in the last digits. */
const exact = (amount: number) => Number(amount.toPrecision(12));

/** Which lines of a job stand on its invoices, and what stands on none, also of a line that has grown since. */
export function findBilled<Line extends JobLine>(
	lines: readonly Line[],
	invoices: readonly JobInvoice[],
): { billed: Line[]; rest: Line[]; invoiceNumbers: string[] } {
	const quantities = new Map<string, number>();
	const numbers = new Set<string>();
	for (const { invoiceNumber, lineItems } of invoices)
		for (const { name, quantity, jobLineItem } of lineItems.nodes) {
			// One that was typed into the job's invoice doesn't know which line it bills.
			const line = lines.find((one) =>
				jobLineItem ? one.id === jobLineItem.id : one.name === name,
			);
			if (!line) continue;
			quantities.set(line.id, (quantities.get(line.id) ?? 0) + quantity);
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
