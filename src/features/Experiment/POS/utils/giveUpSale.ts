import type { ApolloClient } from "@apollo/client";
import { INVOICE_DELETE } from "@/features/Invoice/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { hasOpenCharge, lookAt } from "@/features/Payment/forScreens";
import { signedInOwner } from "@/utils/storage";
import { givenUpSales, lastSale, saleEnding } from "./lastSale";

async function deleteUnpaid(client: ApolloClient, invoiceId: string): Promise<void> {
	if (hasOpenCharge(invoiceId)) return;
	const workObject = { workObjectType: PayableWorkObjectTypes.INVOICE, workObjectId: invoiceId };
	const { due, payments } = await lookAt(client, workObject, true);
	if (payments.length) return givenUpSales.remove(invoiceId);
	// From now on nobody takes this sale up again.
	givenUpSales.add(invoiceId);
	lastSale.forget(invoiceId);
	// Of one that is gone already only the answer was lost, and the service refuses to delete it again.
	if (due > 0) await client.mutate({ mutation: INVOICE_DELETE, variables: { invoiceId } });
	givenUpSales.remove(invoiceId);
}

/** The seller has left the checkout, and the client too unless he has paid. */
export function giveUpLastSale(client: ApolloClient): void {
	if (signedInOwner()) saleEnding.add(giveUpSale(client, lastSale.read()?.invoiceId));
}

/**
 * Deletes the invoice of a sale that came to nothing: a seller would find it among those that wait for their
 * money. One that holds a payment, or may get one yet, stays. Never rejects; what a bad line leaves is deleted
 * with the next one.
 */
export async function giveUpSale(client: ApolloClient, invoiceId?: string): Promise<void> {
	try {
		const ids = new Set([...givenUpSales.read(), ...(invoiceId ? [invoiceId] : [])]);
		for (const id of ids) await deleteUnpaid(client, id);
	} catch {
		// See above.
	}
}
