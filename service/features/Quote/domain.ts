import { selectNewest } from "../../core/page";
import type { Domain } from "../../core/types";
import { nameOf } from "../Client/domain";
import { amountsOf, taxDetailsOf } from "../LineItem/money";
import { notesOf } from "../Note/domain";

export const fields: Domain["fields"] = {
	Quote: {
		amounts: (quote, _, { db }) => amountsOf(db, quote),
		cost: (quote, _, { db }) => amountsOf(db, quote).total,
		taxDetails: (quote, _, { db }) => taxDetailsOf(db, quote),
		depositRecords: (quote, _, { db }) => db.where("PaymentRecord", "quoteId", quote.id),
		unallocatedDepositRecords: (quote, _, { db }) =>
			db.where("PaymentRecord", "quoteId", quote.id).filter((record) => !record.invoiceId),
		notes: notesOf,
	},
};

export const query: Domain["query"] = {
	quotes: (args, context) => selectNewest([...context.db.all("Quote")].reverse(), args, context),
};

export const filters: Domain["filters"] = {
	Quote: { status: (quote, wanted) => quote.quoteStatus === wanted },
};
export const search: Domain["search"] = {
	Quote: ({ clientId, title, quoteNumber }, { db }) => {
		const client = db.get(clientId);
		return `${client && nameOf(client)} ${title} #${quoteNumber}`;
	},
};
