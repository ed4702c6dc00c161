export interface Allocation {
	amount: number;
	invoice?: { id: string } | null;
}
interface Allocated {
	amount: number;
	allocations?: { nodes: readonly Allocation[] } | null;
}

const sharesOf = ({ allocations }: Allocated, invoiceIds: readonly string[]) =>
	(allocations?.nodes ?? []).filter(({ invoice }) => invoice && invoiceIds.includes(invoice.id));

/** A payment may cover several invoices. Returns the share of these, as a negative amount. */
export function getPaymentAmount(payment: Allocated, invoiceIds: readonly string[]): number {
	const share = sharesOf(payment, invoiceIds).reduce((sum, { amount }) => sum + amount, 0);
	return -(share > 0 ? share : payment.amount);
}

export function getRefundAmount(refund: Allocated, invoiceIds: readonly string[]): number {
	const share = sharesOf(refund, invoiceIds).reduce((sum, { amount }) => sum + Math.abs(amount), 0);
	return share > 0 ? share : refund.amount;
}

/** A refund without allocations belongs to all invoices of its payment. */
export const isForInvoices = (refund: Allocated, invoiceIds: readonly string[]): boolean =>
	!refund.allocations || sharesOf(refund, invoiceIds).length > 0;
