import { mergeCustomFields } from "../../core/customFields";
import { UserError } from "../../core/errors";
import { checkEditable } from "../../core/rights";
import { selectNewestRecords } from "../../core/select";
import type { Domain, Fields, RootResolver } from "../../core/types";
import { createDraftInvoice } from "../Job/draftInvoice";
import {
	amountsOf,
	isSelected,
	lineItemsOf,
	taxDetailsOf,
	uncreditedDepositsOf,
} from "../LineItem/amounts";
import { notesOf } from "../Note/domain";
import { searchTextOfWork } from "../Search/searchTextOfWork";
import { layoutSectionsOf, sectionMutations } from "./sections";
import { unsignQuote } from "./unsignQuote";

export const fields: Domain["fields"] = {
	Quote: {
		amounts: (quote, _, { db }) => amountsOf(db, quote),
		taxDetails: (quote, _, { db }) => taxDetailsOf(db, quote),
		depositRecords: (quote, _, { db }) => db.where("PaymentRecord", "quoteId", quote.id),
		unallocatedDepositRecords: (quote, _, { db }) => uncreditedDepositsOf(db, quote),
		notes: notesOf,
		lineItems: (quote, { approvedLineItems }, { db }) =>
			lineItemsOf(db, quote).filter((item) => !approvedLineItems || isSelected(item)),
		layoutSections: (quote, _, context) => layoutSectionsOf(quote, context),
	},
};

export const query: Domain["query"] = {
	quotes: (args, context) =>
		selectNewestRecords([...context.db.all("Quote")].reverse(), args, context),
	reviews: (_, { db }) => ({ reviews: { nodes: db.all("Review") } }),
};

export const filters: Domain["filters"] = {
	Quote: { status: (quote, wanted) => quote.quoteStatus === wanted },
};
export const search: Domain["search"] = { Quote: searchTextOfWork };

const enter =
	(quoteStatus: string): RootResolver =>
	({ quoteId }, { db, now }) => {
		const at = now.toISOString();
		const changes = { quoteStatus, transitionedAt: at, updatedAt: at };
		return { quote: db.update(db.getOrThrow("Quote", quoteId), changes) };
	};

/** A rate of 0 means no discount or no deposit. */
const modifier = (sent: Fields | null | undefined) => (sent?.rate === 0 ? null : sent);

export const mutation: Domain["mutation"] = {
	...sectionMutations,
	quoteApprove: enter("APPROVED"),
	quoteArchive: enter("ARCHIVED"),
	quoteDelete: ({ quoteId }, { db }) => {
		const quote = db.getOrThrow("Quote", quoteId);
		for (const item of [...lineItemsOf(db, quote)]) db.remove(item);
		return { deletedQuote: db.remove(quote) };
	},
	quoteEdit: ({ quoteId, attributes }, { db, now }) => {
		const quote = db.getOrThrow("Quote", quoteId);
		const {
			customFields,
			allowPortelloAchPayments,
			allowPortelloCreditCardPayments,
			mandatoryPaymentMethodOnFile,
			discount,
			deposit,
			...plain
		} = attributes;
		const settings = {
			allowPortelloAchPayments,
			allowPortelloCreditCardPayments,
			mandatoryPaymentMethodOnFile,
		};
		const sent = Object.entries(settings).filter(([, value]) => value !== undefined);
		db.update(quote, {
			...plain,
			discount: modifier(discount),
			deposit: modifier(deposit),
			paymentSettings: { ...quote.paymentSettings, ...Object.fromEntries(sent) },
			customFields:
				customFields &&
				mergeCustomFields(db, quote.id, "ALL_QUOTES", customFields, quote.customFields),
			updatedAt: now.toISOString(),
		});
		return { quote: unsignQuote(quote, db) };
	},
	quoteRemoveTaxRate: ({ quoteId, taxRateId }, { db }) => {
		const quote = db.getOrThrow("Quote", quoteId);
		if (quote.taxRateId !== taxRateId)
			throw new UserError("taxRateId", "This tax rate is no longer on the quote");
		return { quote: unsignQuote(db.update(quote, { taxRateId: null }), db) };
	},
	// Calling this twice creates two invoices.
	invoiceCreateFromQuote: ({ input }, context) => {
		const { db } = context;
		const quote = db.getOrThrow("Quote", input.quoteId);
		const { id: _, quoteStatus, ...owner } = quote;
		const invoice = createDraftInvoice({ ...owner, id: "" }, context, {
			jobIds: [],
			quoteId: quote.id,
			taxRateId: quote.taxRateId,
			discount: quote.discount,
		});
		for (const { id: _item, quoteId, __typename, ...item } of lineItemsOf(db, quote))
			if (isSelected(item)) db.create("InvoiceLineItem", { ...item, invoiceId: invoice.id });
		// Deposits that the client has paid count for the invoice.
		for (const record of uncreditedDepositsOf(db, quote))
			db.update(record, { invoiceId: invoice.id });
		void enter("CONVERTED")({ quoteId: quote.id }, context);
		return { invoice };
	},
	editProgressInvoicingSchedule: ({ input: { id, mode, scheduledInvoices } }, context) => {
		const { db } = context;
		const [job] = db.where("Job", "progressInvoicingScheduleId", id);
		checkEditable(job ?? db.where("Quote", "progressInvoicingScheduleId", id)[0], context);
		db.update(db.getOrThrow("ProgressInvoicingSchedule", id), { mode });
		for (const row of scheduledInvoices) db.update(db.getOrThrow("ScheduledInvoice", row.id), row);
		return { success: true };
	},
};
