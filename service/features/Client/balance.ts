import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { isOwed } from "../Invoice/status";
import { amountsOf, sum, sumOfPayments } from "../LineItem/amounts";

/** What an invoice adds to the client's balance. A draft counts once a deposit is credited to it. */
function balanceOfInvoice(invoice: Row, db: Records): number {
	if (invoice.isBadDebt) return 0;
	const { invoiceBalance, paymentsTotal } = amountsOf(db, invoice);
	return isOwed(invoice, db) || paymentsTotal ? invoiceBalance : 0;
}

/**
 * What the client was billed minus what the client has paid. Overpayments and deposits count, so the balance
 * may be negative.
 */
export function balanceOfClient(client: Row, db: Records): number {
	const invoices = db.where("Invoice", "clientId", client.id);
	const paymentsWithoutInvoice = db
		.where("PaymentRecord", "clientId", client.id)
		.filter(({ invoiceId }) => !invoiceId);
	return sum([
		...invoices.map((invoice) => balanceOfInvoice(invoice, db)),
		-sumOfPayments(paymentsWithoutInvoice),
	]);
}
