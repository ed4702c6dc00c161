import { useQuery } from "@apollo/client/react";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { useHomeRefetch } from "../../context";
import { TODO_ITEMS_QUERY } from "./documents";
import { useTodoCtaQuery } from "./useTodoCtaQuery";

/** The number and amount of each kind of task. */
export function useTodoItemsQuery() {
	const due = useTodoCtaQuery();
	const items = useQuery(TODO_ITEMS_QUERY, {
		variables: {
			hasRequestsTodos: due.hasRequestsTodos,
			hasQuotesTodos: due.hasQuotesTodos,
			hasJobsTodos: due.hasJobsTodos,
			hasInvoicesTodos: due.hasInvoicesTodos,
			hasMissingBankAccount: due.hasMissingBankAccount,
		},
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !due.isAnswered,
	});
	// Refetches the numbers too: one of six unpaid invoices may have been paid, although the prompt is the same.
	useHomeRefetch(() =>
		Promise.allSettled([due.refetch(), ...(due.isAnswered ? [items.refetch()] : [])]),
	);

	// Earlier data stays while more is loading.
	const data = items.data ?? items.previousData;
	const ofKind = (count?: number, sum?: number) => ({ number: count || 0, amount: sum || 0 });
	const { statusCounts: quotes, statusTotalSum: quoteSums } = data?.quotesMetadata ?? {};
	const { statusCounts: jobs, statusTotalSum: jobSums } = data?.jobsMetadata ?? {};
	const { statusCounts: invoices, statusTotalSum: invoiceSums } = data?.invoicesMetadata ?? {};
	const requests = data?.requestsMetadata?.statusCounts;
	const cents = Number(data?.briskoPaymentsMobileSignUpProgress?.undepositedFundsAmount);
	return {
		clients: { hasClients: Boolean(data?.clients.totalCount) },
		requests: {
			newRequests: ofKind(requests?.new),
			completedRequests: ofKind(requests?.assessmentCompleted),
		},
		quotes: {
			hasQuotes: Boolean(data?.quotes.totalCount),
			approvedQuotes: ofKind(quotes?.approved, quoteSums?.approved),
			changesRequestedQuotes: {
				...ofKind(quotes?.changesRequested, quoteSums?.changesRequested),
				isOverdue: due.hasOverdueQuotes,
			},
			sampleQuoteAwaitingResponseId: data?.quotes.nodes.find(
				({ quoteStatus, client }) =>
					quoteStatus === QuoteStatusTypeEnum.AWAITING_RESPONSE && client?.sampleData,
			)?.id,
		},
		jobs: {
			actionRequiredJobs: ofKind(jobs?.actionRequired, jobSums?.actionRequired),
			invoicingRequiredJobs: ofKind(jobs?.requiresInvoicing, jobSums?.requiresInvoicing),
		},
		invoices: {
			pastDueInvoices: {
				...ofKind(invoices?.pastDue, invoiceSums?.pastDue),
				isOverdue: due.hasOverdueInvoices,
			},
		},
		bankAccount: {
			undepositedFundsAmount: cents / 100 || 0,
			missingBankAccount: due.hasMissingBankAccount,
			bankAccountConnectBroken: due.hasBankAccountBroken,
		},
		hostedOnboarding: {
			hostedOnboardingRequired: due.hasHostedOnboardingRequired,
			additionalVerificationRequired: due.hasAdditionalVerificationRequired,
		},
		/** Everything is loaded: only then may the list say "all caught up". */
		isKnown: due.isAnswered && data !== undefined,
		loading: due.loading || items.loading,
		error: due.error ?? items.error,
	};
}
