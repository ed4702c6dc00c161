/*
 * Builds the tasks for invoices, jobs, quotes and requests from the counts and sums of
 * useTodoItemsQuery. A count above 0 makes a task due, its sum becomes the description, and a tap
 * opens the search screen with the matching status. The order of the array is kept in the list.
 */
import {
	InvoiceStatusTypeEnum,
	JobStatusTypeEnum,
	QuoteStatusTypeEnum,
	RequestStatusTypeEnum,
} from "@/graphql/enums";
import { open, SEARCH_ROUTE } from "@/navigation/routes";
import { WorkActionEnum as Work } from "./callToActions";
import { messages } from "./messages";
import type { Todo, TodoItems } from "./types";
import { useFormatVisibleAmount } from "./useFormatVisibleAmount";

interface CountAndAmount {
	number: number;
	amount: number;
}

/**
 * Both values go to the search route as parameters. The status has to be the one that the row's
 * count stands for, or the list won't fit the number in the title.
 */
const openList = (activeList: string, statusFilter: string) =>
	open(SEARCH_ROUTE, { activeList, statusFilter });

/** Invoices, jobs, quotes and requests that wait for the business. */
export function useWorkTodos({ invoices, jobs, quotes, requests }: TodoItems): Todo[] {
	const formatVisibleAmount = useFormatVisibleAmount();
	// The count decides, not the prompt itself. Prompts act per kind: if only the one for new
	// requests is shown, completed requests are counted too, and 2 of them also make a row.
	// Without a prompt for the kind, nothing is fetched and the count is 0.
	const describeWork = ({ number, amount }: CountAndAmount) => ({
		isDue: number > 0,
		number,
		description: formatVisibleAmount(amount),
	});
	// For past due invoices and quotes to change, isOverdue only selects the id. Title, count and
	// action stay the same, so an overdue prompt never leads to a second row.
	const { pastDueInvoices } = invoices;
	const { changesRequestedQuotes } = quotes;
	return [
		{
			...describeWork(pastDueInvoices),
			id: pastDueInvoices.isOverdue ? Work.PAST_DUE_INVOICES_OVERDUE : Work.PAST_DUE_INVOICES,
			icon: "invoice",
			title: messages.pastDueInvoices,
			action: () => openList("INVOICES", InvoiceStatusTypeEnum.PAST_DUE),
		},
		{
			...describeWork(jobs.actionRequiredJobs),
			id: Work.ACTION_REQUIRED_JOBS,
			icon: "job",
			title: messages.actionRequiredJobs,
			action: () => openList("JOBS", JobStatusTypeEnum.ACTION_REQUIRED),
		},
		{
			...describeWork(jobs.invoicingRequiredJobs),
			id: Work.INVOICING_REQUIRED_JOBS,
			icon: "invoiceLater",
			title: messages.invoicingRequiredJobs,
			action: () => openList("JOBS", JobStatusTypeEnum.REQUIRES_INVOICING),
		},
		{
			...describeWork(changesRequestedQuotes),
			id: changesRequestedQuotes.isOverdue
				? Work.CHANGES_REQUESTED_QUOTES_OVERDUE
				: Work.CHANGES_REQUESTED_QUOTES,
			icon: "quote",
			title: messages.changesRequestedQuotes,
			action: () => openList("QUOTES", QuoteStatusTypeEnum.CHANGES_REQUESTED),
		},
		{
			...describeWork(quotes.approvedQuotes),
			id: Work.APPROVED_QUOTES,
			icon: "quote",
			title: messages.approvedQuotes,
			action: () => openList("QUOTES", QuoteStatusTypeEnum.APPROVED),
		},
		{
			...describeWork(requests.newRequests),
			id: Work.NEW_REQUESTS,
			icon: "request",
			title: messages.newRequests,
			action: () => openList("REQUESTS", RequestStatusTypeEnum.NEW),
		},
		{
			...describeWork(requests.completedRequests),
			id: Work.COMPLETED_REQUESTS,
			icon: "request",
			title: messages.completedRequests,
			action: () => openList("REQUESTS", RequestStatusTypeEnum.ASSESSMENT_COMPLETED),
		},
	];
}
