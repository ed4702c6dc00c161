import type { MessageDescriptor } from "react-intl";

export const messages = {
	clientsAndWork: { id: "features.WorkList.clientsAndWork", defaultMessage: "clients and work" },
	clients: { id: "features.WorkList.clients", defaultMessage: "Clients" },
	requests: { id: "features.WorkList.requests", defaultMessage: "Requests" },
	quotes: { id: "features.WorkList.quotes", defaultMessage: "Quotes" },
	jobs: { id: "features.WorkList.jobs", defaultMessage: "Jobs" },
	invoices: { id: "features.WorkList.invoices", defaultMessage: "Invoices" },
	payments: { id: "features.WorkList.payments", defaultMessage: "Payments" },
	leads: { id: "features.WorkList.leads", defaultMessage: "Leads" },
	active: { id: "features.WorkList.active", defaultMessage: "Active" },
	archived: { id: "features.WorkList.archived", defaultMessage: "Archived" },

	searchPlaceholder: { id: "features.WorkList.searchPlaceholder", defaultMessage: "Search {type}" },
	workListLabel: {
		id: "features.WorkList.workListLabel",
		defaultMessage: "List of {displayLabel}",
	},
	searchResultListA11YLabel: {
		id: "features.WorkList.searchResultListA11YLabel",
		defaultMessage: "Search results",
	},
	recentActiveListLabel: {
		id: "features.WorkList.recentActiveListLabel",
		defaultMessage: "Recently active {displayLabel}",
	},
	statusListLabel: {
		id: "features.WorkList.statusListLabel",
		defaultMessage: "Recently active, “{status}”",
	},

	noMatch: {
		id: "features.WorkList.noMatch",
		defaultMessage:
			"{searchContext, select, nothing {Nothing} other {No {searchContext}}} found for “{searchString}”",
	},
	noneWithStatus: {
		id: "features.WorkList.noneWithStatus",
		defaultMessage: "No {displayLabel} under “{status}”",
	},
	noWorkTitle: { id: "features.WorkList.noWorkTitle", defaultMessage: "Nothing to find yet" },
	noWorkDescription: {
		id: "features.WorkList.noWorkDescription",
		defaultMessage: "Your clients, and the work you do for them, will be here.",
	},
	noClientsTitle: { id: "features.WorkList.noClientsTitle", defaultMessage: "No clients yet" },
	noClientsDescription: {
		id: "features.WorkList.noClientsDescription",
		defaultMessage: "Everybody you work for, with numbers and addresses, will be here.",
	},
	addClient: { id: "features.WorkList.addClient", defaultMessage: "Add Client" },
	noRequestsTitle: { id: "features.WorkList.noRequestsTitle", defaultMessage: "No requests yet" },
	noRequestsDescription: {
		id: "features.WorkList.noRequestsDescription",
		defaultMessage: "What clients ask you for will be here.",
	},
	addRequest: { id: "features.WorkList.addRequest", defaultMessage: "Create Request" },
	noQuotesTitle: { id: "features.WorkList.noQuotesTitle", defaultMessage: "No quotes yet" },
	noQuotesDescription: {
		id: "features.WorkList.noQuotesDescription",
		defaultMessage: "What you offer your clients will be here.",
	},
	addQuote: { id: "features.WorkList.addQuote", defaultMessage: "Create Quote" },
	noJobsTitle: { id: "features.WorkList.noJobsTitle", defaultMessage: "No jobs yet" },
	noJobsDescription: {
		id: "features.WorkList.noJobsDescription",
		defaultMessage: "The work you have agreed on will be here.",
	},
	addJob: { id: "features.WorkList.addJob", defaultMessage: "Create Job" },
	noInvoicesTitle: { id: "features.WorkList.noInvoicesTitle", defaultMessage: "No invoices yet" },
	noInvoicesDescription: {
		id: "features.WorkList.noInvoicesDescription",
		defaultMessage: "What your clients owe you, and what they have paid, will be here.",
	},
	noPaymentsTitle: { id: "features.WorkList.noPaymentsTitle", defaultMessage: "No payments yet" },
	noPaymentsDescription: {
		id: "features.WorkList.noPaymentsDescription",
		defaultMessage: "What your clients have paid you will be here.",
	},
	collectPayment: { id: "features.WorkList.collectPayment", defaultMessage: "Collect payment" },
	addInvoice: { id: "features.WorkList.addInvoice", defaultMessage: "Create Invoice" },
} satisfies Record<string, MessageDescriptor>;
