import type { Domain, Fields, Row } from "../../core/types";
import { writeClient } from "../Client/write";
import { mutation as invoices } from "../InvoiceCreate/domain";

export const mutation: Domain["mutation"] = {
	createPlaceholderClientInvoice: ({ input: { lineItems, tax } }, context) => {
		// The receipt's form gives the person a name.
		const client = writeClient(context, undefined, { firstName: "Walk-in", lastName: "client" });
		const input = {
			clientId: client.id,
			lineItems: lineItems.map(({ unitPrice: _, ...line }: Fields) => line),
			tax,
			origin: "NEW_MOBILE",
			issuedDate: context.now.toISOString(),
		};
		const { invoice } = (invoices?.invoiceCreate?.({ input }, context) ?? {}) as Fields;
		// Whoever stands at the counter has seen it.
		return { client, invoice: context.db.update(invoice as Row, { sentAt: input.issuedDate }) };
	},
};
