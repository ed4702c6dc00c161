import { billJobLineItem, type InvoiceLineItem } from "@/features/LineItem";
import { sumOf } from "@/utils/workObjectAmounts";

interface BilledJob {
	total?: number | null;
	invoices?: { nodes: readonly { amounts?: { subtotal: number } | null }[] };
	lineItems: {
		nodes: readonly (Parameters<typeof billJobLineItem>[0] & { cost?: number | null })[];
	};
}

/** The job's last line items, as far as its invoices don't cover them. */
export function addedLineItems({ total, invoices, lineItems }: BilledJob): InvoiceLineItem[] {
	const billed = (invoices?.nodes ?? []).map(({ amounts }) => amounts?.subtotal);
	let left = sumOf([total, -sumOf(billed)]);
	const added: InvoiceLineItem[] = [];
	for (const item of [...lineItems.nodes].reverse()) {
		const cost = item.cost ?? 0;
		if (left <= 0 || cost <= 0) continue;
		added.unshift(billJobLineItem(cost <= left ? item : { ...item, quantity: 1, unitPrice: left }));
		left = sumOf([left, -cost]);
	}
	return added;
}
