import type { DocumentNode } from "@apollo/client";
import type { MessageDescriptor } from "react-intl";
import {
	InvoiceStatusTypeEnum,
	JobStatusTypeEnum,
	QuoteStatusTypeEnum,
	RequestStatusTypeEnum,
	SearchResultSearchableTypesEnum as Searchable,
} from "@/graphql/enums";
import { TYPE_REQUEST } from "@/navigation/routes";
import type { ColorName, IconName } from "@/tessaline";
import {
	CLIENTS_QUERY,
	INVOICES_QUERY,
	JOBS_QUERY,
	QUOTES_QUERY,
	RECENTLY_UPDATED_CLIENTS_AND_WORK_QUERY,
	REQUESTS_QUERY,
} from "./hooks/queries";
import { messages } from "./messages";

/** The filters of a list of clients. */
export const ClientStatusTypeEnum = {
	LEAD: "isLead",
	ACTIVE: "isActive",
	ARCHIVED: "isArchived",
} as const;

export interface StatusFilter {
	type: string;
	/** Defaults to the status's own text. */
	label?: MessageDescriptor;
	/** The type of the records with this status. */
	recordType?: string;
}

export interface WorkList {
	queryURL: DocumentNode;
	searchType: readonly Searchable[];
	/** An English word that the texts insert, or use to select a variant. */
	label: string;
	labelMessage?: MessageDescriptor;
	searchPlaceholderMessage?: MessageDescriptor;
	accent?: ColorName;
	icon?: IconName;
	statusFilters: readonly StatusFilter[];
	emptyResult: {
		icon: IconName;
		title: MessageDescriptor;
		description: MessageDescriptor;
		/** The label of the button that adds the first one. */
		button?: MessageDescriptor;
	};
}

const buildStatusFilters = (
	statuses: Record<string, string>,
	recordType?: string,
): StatusFilter[] => Object.values(statuses).map((status) => ({ type: status, recordType }));

// A completed request and one with a completed assessment have the same text.
const { COMPLETED: _completed, ...requestStatuses } = RequestStatusTypeEnum;

export const WORK_LIST_QUERY_TYPES = {
	DEFAULT: {
		queryURL: RECENTLY_UPDATED_CLIENTS_AND_WORK_QUERY,
		searchType: Object.values(Searchable),
		label: "",
		searchPlaceholderMessage: messages.clientsAndWork,
		statusFilters: [],
		emptyResult: {
			icon: "search",
			title: messages.noWorkTitle,
			description: messages.noWorkDescription,
		},
	},
	CLIENTS: {
		queryURL: CLIENTS_QUERY,
		searchType: [Searchable.CLIENT],
		label: "clients",
		labelMessage: messages.clients,
		accent: "greyBlue",
		icon: "clients",
		statusFilters: [
			{ type: ClientStatusTypeEnum.LEAD, label: messages.leads },
			{ type: ClientStatusTypeEnum.ACTIVE, label: messages.active },
			{ type: ClientStatusTypeEnum.ARCHIVED, label: messages.archived },
		],
		emptyResult: {
			icon: "clients",
			title: messages.noClientsTitle,
			description: messages.noClientsDescription,
			button: messages.addClient,
		},
	},
	REQUESTS: {
		queryURL: REQUESTS_QUERY,
		searchType: [Searchable.REQUEST],
		label: "requests",
		labelMessage: messages.requests,
		accent: "request",
		icon: "request",
		statusFilters: buildStatusFilters(requestStatuses, TYPE_REQUEST),
		emptyResult: {
			icon: "request",
			title: messages.noRequestsTitle,
			description: messages.noRequestsDescription,
			button: messages.addRequest,
		},
	},
	QUOTES: {
		queryURL: QUOTES_QUERY,
		searchType: [Searchable.QUOTE],
		label: "quotes",
		labelMessage: messages.quotes,
		accent: "quote",
		icon: "quote",
		statusFilters: buildStatusFilters(QuoteStatusTypeEnum),
		emptyResult: {
			icon: "quote",
			title: messages.noQuotesTitle,
			description: messages.noQuotesDescription,
			button: messages.addQuote,
		},
	},
	JOBS: {
		queryURL: JOBS_QUERY,
		searchType: [Searchable.JOB],
		label: "jobs",
		labelMessage: messages.jobs,
		accent: "job",
		icon: "job",
		statusFilters: buildStatusFilters(JobStatusTypeEnum),
		emptyResult: {
			icon: "job",
			title: messages.noJobsTitle,
			description: messages.noJobsDescription,
			button: messages.addJob,
		},
	},
	INVOICES: {
		queryURL: INVOICES_QUERY,
		searchType: [Searchable.INVOICE],
		label: "invoices",
		labelMessage: messages.invoices,
		accent: "greyBlue",
		icon: "invoice",
		statusFilters: buildStatusFilters(InvoiceStatusTypeEnum),
		emptyResult: {
			icon: "invoice",
			title: messages.noInvoicesTitle,
			description: messages.noInvoicesDescription,
			button: messages.addInvoice,
		},
	},
	/** The clients of a point of sale, which has no leads. */
	POS_CLIENTS: {
		queryURL: CLIENTS_QUERY,
		searchType: [Searchable.CLIENT],
		label: "clients",
		labelMessage: messages.clients,
		icon: "clients",
		statusFilters: [],
		emptyResult: {
			icon: "clients",
			title: messages.noClientsTitle,
			description: messages.noClientsDescription,
			button: messages.addClient,
		},
	},
	/** Each sale is an invoice. */
	POS_PAYMENTS: {
		queryURL: INVOICES_QUERY,
		searchType: [Searchable.INVOICE],
		label: "payments",
		labelMessage: messages.payments,
		icon: "invoice",
		statusFilters: [],
		emptyResult: {
			icon: "payment",
			title: messages.noPaymentsTitle,
			description: messages.noPaymentsDescription,
			button: messages.collectPayment,
		},
	},
} satisfies Record<string, WorkList>;

export type WorkListType = keyof typeof WORK_LIST_QUERY_TYPES;

export const isWorkListType = (name: string | undefined): name is WorkListType =>
	name !== undefined && Object.hasOwn(WORK_LIST_QUERY_TYPES, name);
