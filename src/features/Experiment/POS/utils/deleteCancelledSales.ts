import type { ApolloClient } from "@apollo/client";
import { INVOICE_DELETE } from "@/features/Invoice/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { fetchBalanceAndPayments, hasUnconfirmedCharge } from "@/features/Payment/forScreens";
import { cancelledSales, lastSale, saleCancellations } from "@/utils/lastSale";
import { signedInOwner } from "@/utils/storage";

async function deleteUnpaidInvoice(client: ApolloClient, invoiceId: string): Promise<void> {
	if (hasUnconfirmedCharge(invoiceId)) return;
	const workObject = { workObjectType: PayableWorkObjectTypes.INVOICE, workObjectId: invoiceId };
	const { payments, isDraft } = await fetchBalanceAndPayments(client, workObject, true);
	if (payments.length) return cancelledSales.remove(invoiceId);
	// From now on this sale can't be resumed.
	cancelledSales.add(invoiceId);
	lastSale.remove(invoiceId);
	// It may have been sent from another phone. Or it is already gone, and only the answer was lost.
	if (isDraft) await client.mutate({ mutation: INVOICE_DELETE, variables: { invoiceId } });
	cancelledSales.remove(invoiceId);
}

/**
 * The seller has left the checkout. The sale is over, paid or not, unless there is an outcome that the seller hasn't
 * seen.
 */
export function cancelLastSale(client: ApolloClient): void {
	if (!signedInOwner()) return;
	const last = lastSale.read();
	if (last && last.paidAmount === undefined && !hasUnconfirmedCharge(last.invoiceId)) {
		cancelledSales.add(last.invoiceId);
		lastSale.remove(last.invoiceId);
	}
	saleCancellations.add(deleteCancelledSales(client));
}

/**
 * Deletes the invoice of an abandoned sale, or it would stay among the drafts. One that was sent or has a payment, or may
 * still get one, stays. Never rejects; what fails is deleted with the next one.
 */
export async function deleteCancelledSales(
	client: ApolloClient,
	invoiceId?: string,
): Promise<void> {
	try {
		const ids = new Set([...cancelledSales.read(), ...(invoiceId ? [invoiceId] : [])]);
		for (const id of ids) await deleteUnpaidInvoice(client, id);
	} catch {
		// If this fails, the invoice is deleted with that of the next abandoned sale.
	}
}
