export interface Allocation {
	amount: number;
	invoice?: { id: string } | null;
}
interface AllocatedAmount {
	amount: number;
	allocations?: { nodes: readonly Allocation[] } | null;
}

const getAllocations = ({ allocations }: AllocatedAmount, invoiceIds: readonly string[]) =>
	(allocations?.nodes ?? []).filter(({ invoice }) => invoice && invoiceIds.includes(invoice.id));

/** A payment may cover several invoices. Returns the share of these, as a negative amount. */
export function getPaymentAmount(payment: AllocatedAmount, invoiceIds: readonly string[]): number {
	const allocatedAmount = getAllocations(payment, invoiceIds).reduce(
		(sum, { amount }) => sum + amount,
		0,
	);
	return -(allocatedAmount > 0 ? allocatedAmount : payment.amount);
}

export function getRefundAmount(refund: AllocatedAmount, invoiceIds: readonly string[]): number {
	const allocatedAmount = getAllocations(refund, invoiceIds).reduce(
		(sum, { amount }) => sum + Math.abs(amount),
		0,
	);
	return allocatedAmount > 0 ? allocatedAmount : refund.amount;
}

/** A refund without allocations belongs to all invoices of its payment. */
export const isForInvoices = (refund: AllocatedAmount, invoiceIds: readonly string[]): boolean =>
	!refund.allocations || getAllocations(refund, invoiceIds).length > 0;
