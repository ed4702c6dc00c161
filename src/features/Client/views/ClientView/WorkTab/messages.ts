import type { MessageDescriptor } from "react-intl";

const list = "features.Client.views.ClientView.components.WorkList";
const chips = "features.Client.views.ClientView.components.WorkListChipsFilter";

export const messages = {
	listHeaderText: { id: `${list}.listHeaderText`, defaultMessage: "Recently active" },
	requestPrimaryTextDefault: {
		id: `${list}.requestPrimaryTextDefault`,
		defaultMessage: "Request",
	},
	quotePrimaryTextDefault: {
		id: `${list}.quotePrimaryTextDefault`,
		defaultMessage: "Quote #{number}",
	},
	jobPrimaryTextDefault: { id: `${list}.jobPrimaryTextDefault`, defaultMessage: "Job #{number}" },
	invoicePrimaryTextDefault: {
		id: `${list}.invoicePrimaryTextDefault`,
		defaultMessage: "Invoice #{number}",
	},
	multipleProperties: {
		id: `${list}.multipleProperties`,
		defaultMessage: "{count} properties",
	},
	noWork: { id: `${list}.noWork`, defaultMessage: "{clientTitle} has no work" },
	noRequests: { id: `${list}.noRequests`, defaultMessage: "{clientTitle} has no requests" },
	noQuotes: { id: `${list}.noQuotes`, defaultMessage: "{clientTitle} has no quotes" },
	noJobs: { id: `${list}.noJobs`, defaultMessage: "{clientTitle} has no jobs" },
	noInvoices: { id: `${list}.noInvoices`, defaultMessage: "{clientTitle} has no invoices" },
	all: { id: `${chips}.all`, defaultMessage: "All" },
	request: { id: `${chips}.request`, defaultMessage: "Requests" },
	quote: { id: `${chips}.quote`, defaultMessage: "Quotes" },
	job: { id: `${chips}.job`, defaultMessage: "Jobs" },
	invoice: { id: `${chips}.invoice`, defaultMessage: "Invoices" },
} satisfies Record<string, MessageDescriptor>;
