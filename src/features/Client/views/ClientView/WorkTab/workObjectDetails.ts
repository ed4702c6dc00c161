import type { IntlShape } from "react-intl";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { messages } from "./messages";

type RecordOf<List extends "requests" | "quotes" | "jobs" | "invoices"> = NonNullable<
	ClientRecord[List]
>["nodes"][number];

type ClientRequest = { __typename: "Request" } & RecordOf<"requests">;
type ClientQuote = { __typename: "Quote" } & RecordOf<"quotes">;
type ClientJob = { __typename: "Job" } & RecordOf<"jobs">;
type ClientInvoice = { __typename: "Invoice" } & RecordOf<"invoices">;
export type ClientWorkObject = ClientRequest | ClientQuote | ClientJob | ClientInvoice;

export interface WorkObjectDetails {
	status: string;
	primaryText: string;
	total?: number | null;
	/** What is left to pay of it. */
	balance?: number;
	propertyText: string;
}

type FormatMessage = IntlShape["formatMessage"];
type Property = { address: { street: string | null } } | null | undefined;

const getStreet = (property: Property) => property?.address.street ?? "";

export const buildRequestObjectDetails = (
	request: ClientRequest,
	formatMessage: FormatMessage,
): WorkObjectDetails => ({
	status: request.requestStatus,
	primaryText: request.title || formatMessage(messages.requestPrimaryTextDefault),
	propertyText: getStreet(request.requestProperty),
});

export const buildQuoteObjectDetails = (
	quote: ClientQuote,
	formatMessage: FormatMessage,
): WorkObjectDetails => ({
	status: quote.quoteStatus,
	primaryText:
		quote.title || formatMessage(messages.quotePrimaryTextDefault, { number: quote.quoteNumber }),
	total: quote.quoteAmounts?.total,
	propertyText: getStreet(quote.quoteProperty),
});

export const buildJobObjectDetails = (
	job: ClientJob,
	formatMessage: FormatMessage,
): WorkObjectDetails => ({
	status: job.jobStatus,
	primaryText:
		job.title || formatMessage(messages.jobPrimaryTextDefault, { number: job.jobNumber }),
	total: job.total,
	propertyText: getStreet(job.jobProperty),
});

export const buildInvoiceObjectDetails = (
	invoice: ClientInvoice,
	formatMessage: FormatMessage,
): WorkObjectDetails => {
	const { totalCount: count, nodes } = invoice.properties;
	return {
		status: invoice.invoiceStatus,
		primaryText:
			invoice.subject ||
			formatMessage(messages.invoicePrimaryTextDefault, { number: invoice.invoiceNumber }),
		total: invoice.invoiceAmounts?.total,
		balance: invoice.invoiceAmounts?.invoiceBalance,
		propertyText:
			count > 1 ? formatMessage(messages.multipleProperties, { count }) : getStreet(nodes[0]),
	};
};

/** A row's texts for a piece of work; undefined for a type that this version doesn't know. */
export function buildWorkObjectDetails(
	workObject: ClientWorkObject,
	formatMessage: FormatMessage,
): WorkObjectDetails | undefined {
	switch (workObject.__typename) {
		case "Request":
			return buildRequestObjectDetails(workObject, formatMessage);
		case "Quote":
			return buildQuoteObjectDetails(workObject, formatMessage);
		case "Job":
			return buildJobObjectDetails(workObject, formatMessage);
		case "Invoice":
			return buildInvoiceObjectDetails(workObject, formatMessage);
		default:
			return undefined;
	}
}
