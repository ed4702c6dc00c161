import { select } from "../../core/page";
import type { Domain } from "../../core/types";
import { nameOf } from "../Client/domain";
import { amountsOf, taxDetailsOf } from "../LineItem/money";
import { notesOf } from "../Note/domain";
import { invoiceStatus } from "./status";

export const fields: Domain["fields"] = {
	Invoice: {
		invoiceStatus: (invoice, _, { db, now }) => invoiceStatus(invoice, db, now),
		amounts: (invoice, _, { db }) => amountsOf(db, invoice),
		total: (invoice, _, { db }) => amountsOf(db, invoice).total,
		taxDetails: (invoice, _, { db }) => taxDetailsOf(db, invoice),
		notes: notesOf,
		billingAddress: ({ clientId }, _, { db }) => {
			const client = db.get(clientId);
			return client && { ...client.billingAddress, name: nameOf(client) };
		},
	},
};

export const query: Domain["query"] = {
	invoices: (args, context) => select([...context.db.all("Invoice")].reverse(), args, context),
};

export const filters: Domain["filters"] = {
	Invoice: {
		status: (invoice, wanted, { db, now }) => {
			const status = invoiceStatus(invoice, db, now);
			// Whoever asks for unpaid invoices means those that aren't due yet as well.
			return status === wanted || (wanted === "AWAITING_PAYMENT" && status === "SENT_NOT_DUE");
		},
	},
};
export const search: Domain["search"] = {
	Invoice: ({ clientId, subject, invoiceNumber }, { db }) => {
		const client = db.get(clientId);
		return `${client && nameOf(client)} ${subject} #${invoiceNumber}`;
	},
};
