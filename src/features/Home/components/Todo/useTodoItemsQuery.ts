/*
 * Joins the prompts with the counts and sums behind them into the one object that the task hooks
 * read. The prompts come first, as their flags are the variables of the second query. Missing
 * parts of the answer become 0, false or undefined, so the task hooks need no null checks for
 * counts and sums. Whether these defaults are real values is told by isLoaded.
 */
import { useQuery } from "@apollo/client/react";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { useHomeRefetch } from "../../context";
import { TODO_ITEMS_QUERY } from "./documents";
import { useTodoCtaQuery } from "./useTodoCtaQuery";

/** The number and amount of each kind of task. */
export function useTodoItemsQuery() {
	const callToActions = useTodoCtaQuery();
	// Waits for the prompts: before that all flags are false, and the query would run once without
	// the numbers and then again with them.
	const itemsQuery = useQuery(TODO_ITEMS_QUERY, {
		variables: {
			hasRequestsTodos: callToActions.hasRequestsTodos,
			hasQuotesTodos: callToActions.hasQuotesTodos,
			hasJobsTodos: callToActions.hasJobsTodos,
			hasInvoicesTodos: callToActions.hasInvoicesTodos,
			hasMissingBankAccount: callToActions.hasMissingBankAccount,
		},
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !callToActions.isLoaded,
	});
	// Refetches the numbers too: one of six unpaid invoices may have been paid, although the prompt is the same.
	useHomeRefetch(() => {
		// The prompts are refetched in any case. The numbers join in only once the prompts are
		// loaded, since their query is skipped until then and starts by itself afterwards.
		const refetches: Promise<unknown>[] = [callToActions.refetch()];
		if (callToActions.isLoaded) refetches.push(itemsQuery.refetch());
		// Waits for both, even if one fails, and doesn't reject.
		return Promise.allSettled(refetches);
	});

	// Earlier data stays while more is loading.
	const data = itemsQuery.data ?? itemsQuery.previousData;
	// Requests have no sum, so their amount is 0 and useFormatVisibleAmount gives them no
	// description.
	const toCountAndAmount = (count?: number, sum?: number) => ({
		number: count || 0,
		amount: sum || 0,
	});
	// The metadata is absent if its flag was false, and may be null. The empty object then leaves
	// both names undefined.
	const { statusCounts: quotes, statusTotalSum: quoteSums } = data?.quotesMetadata ?? {};
	const { statusCounts: jobs, statusTotalSum: jobSums } = data?.jobsMetadata ?? {};
	const { statusCounts: invoices, statusTotalSum: invoiceSums } = data?.invoicesMetadata ?? {};
	const requests = data?.requestsMetadata?.statusCounts;
	// The amount is a string in cents: "12550" becomes 125.5 below. A missing value gives NaN,
	// which the "|| 0" there turns into 0.
	const undepositedCents = Number(data?.briskoPaymentsMobileSignUpProgress?.undepositedFundsAmount);
	return {
		clients: { hasClients: Boolean(data?.clients.totalCount) },
		requests: {
			newRequests: toCountAndAmount(requests?.new),
			completedRequests: toCountAndAmount(requests?.assessmentCompleted),
		},
		quotes: {
			hasQuotes: Boolean(data?.quotes.totalCount),
			approvedQuotes: toCountAndAmount(quotes?.approved, quoteSums?.approved),
			changesRequestedQuotes: {
				...toCountAndAmount(quotes?.changesRequested, quoteSums?.changesRequested),
				isOverdue: callToActions.hasOverdueQuotes,
			},
			sampleQuoteAwaitingResponseId: data?.quotes.nodes.find(
				({ quoteStatus, client }) =>
					quoteStatus === QuoteStatusTypeEnum.AWAITING_RESPONSE && client?.sampleData,
			)?.id,
		},
		jobs: {
			actionRequiredJobs: toCountAndAmount(jobs?.actionRequired, jobSums?.actionRequired),
			invoicingRequiredJobs: toCountAndAmount(jobs?.requiresInvoicing, jobSums?.requiresInvoicing),
		},
		invoices: {
			pastDueInvoices: {
				...toCountAndAmount(invoices?.pastDue, invoiceSums?.pastDue),
				isOverdue: callToActions.hasOverdueInvoices,
			},
		},
		bankAccount: {
			undepositedFundsAmount: undepositedCents / 100 || 0,
			missingBankAccount: callToActions.hasMissingBankAccount,
			bankAccountConnectBroken: callToActions.hasBankAccountBroken,
		},
		hostedOnboarding: {
			hostedOnboardingRequired: callToActions.hasHostedOnboardingRequired,
			additionalVerificationRequired: callToActions.hasAdditionalVerificationRequired,
		},
		/** Everything is loaded: only then may the list say "all caught up". */
		isLoaded: callToActions.isLoaded && data !== undefined,
		loading: callToActions.loading || itemsQuery.loading,
		error: callToActions.error ?? itemsQuery.error,
	};
}
