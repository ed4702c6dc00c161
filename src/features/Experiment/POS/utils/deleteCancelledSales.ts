import type { ApolloClient } from "@apollo/client";
import { INVOICE_DELETE } from "@/features/Invoice/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { fetchBalanceAndPayments, hasUnconfirmedCharge } from "@/features/Payment/forScreens";
import { cancelledSales, lastSale, saleCancellations } from "@/utils/lastSale";
import { signedInOwner } from "@/utils/storage";

async function deleteUnpaidInvoice(client: ApolloClient, invoiceId: string): Promise<void> {
	if (hasUnconfirmedCharge(invoiceId)) return;
	const workObject = { workObjectType: PayableWorkObjectTypes.INVOICE, workObjectId: invoiceId };
	const { payments, isDraft } = await fetchBalanceAndPayments(client, workObject, {
		forSearch: true,
	});
	if (payments.length > 0) return cancelledSales.remove(invoiceId);
	// From now on this sale can't be resumed.
	cancelledSales.add(invoiceId);
	lastSale.remove(invoiceId);
	// An invoice that isn't a draft was sent from another phone, or is already deleted.
	if (isDraft) await client.mutate({ mutation: INVOICE_DELETE, variables: { invoiceId } });
	cancelledSales.remove(invoiceId);
}

/**
 * Deletes the invoices of cancelled sales, which would otherwise stay among the drafts. With an invoice's id, its sale is
 * cancelled too. An invoice that was sent, has a payment or may still get one stays. Never rejects.
 */
export async function deleteCancelledSales(
	client: ApolloClient,
	newlyCancelledInvoiceId?: string,
): Promise<void> {
	try {
		const invoiceIds = new Set(cancelledSales.read());
		if (newlyCancelledInvoiceId) invoiceIds.add(newlyCancelledInvoiceId);
		for (const invoiceId of invoiceIds) await deleteUnpaidInvoice(client, invoiceId);
	} catch {
		// The remaining invoices are deleted when the next sale is cancelled.
	}
}

/** Called when the seller leaves the checkout. A sale whose payment the seller hasn't seen yet isn't cancelled. */
export function cancelLastSale(client: ApolloClient): void {
	if (!signedInOwner()) return;
	const storedSale = lastSale.read();
	const mayBePaid =
		storedSale &&
		(storedSale.paidAmount !== undefined || hasUnconfirmedCharge(storedSale.invoiceId));
	if (storedSale && !mayBePaid) {
		cancelledSales.add(storedSale.invoiceId);
		lastSale.remove(storedSale.invoiceId);
	}
	saleCancellations.add(deleteCancelledSales(client));
}
