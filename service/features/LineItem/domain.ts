import type { Domain, FieldResolver } from "../../core/types";
import { costOf } from "./amounts";
import { lineItemMutationsOf } from "./changeLineItems";
import {
	visitCreateLineItems,
	visitDeleteLineItems,
	visitEditLineItems,
} from "./changeVisitLineItems";

const costFields: Record<string, FieldResolver> = { cost: costOf, totalPrice: costOf };

export const fields: Domain["fields"] = {
	RequestLineItem: costFields,
	QuoteLineItem: costFields,
	JobLineItem: costFields,
	InvoiceLineItem: costFields,
};

const ofJob = lineItemMutationsOf("Job");
const ofQuote = lineItemMutationsOf("Quote");
const ofInvoice = lineItemMutationsOf("Invoice");
const ofRequest = lineItemMutationsOf("Request");

export const mutation: Domain["mutation"] = {
	jobCreateLineItems: ofJob.create,
	jobEditLineItems: ofJob.edit,
	jobDeleteLineItems: ofJob.remove,
	quoteCreateLineItems: ofQuote.create,
	quoteEditLineItems: ofQuote.edit,
	quoteDeleteLineItems: ofQuote.remove,
	invoiceCreateLineItems: ofInvoice.create,
	invoiceEditLineItems: ofInvoice.edit,
	invoiceDeleteLineItems: ofInvoice.remove,
	requestCreateLineItems: ofRequest.create,
	requestEditLineItems: ofRequest.edit,
	requestDeleteLineItems: ofRequest.remove,
	visitCreateLineItems,
	visitEditLineItems,
	visitDeleteLineItems,
};
