import { useQuery } from "@apollo/client/react";
import {
	BriskoPaymentsSetupToDoEnum as Payments,
	TODO_CTAS,
	type TodoCta,
	WorkActionEnum as Work,
} from "./callToActions";
import { TODO_CALL_TO_ACTIONS_QUERY } from "./documents";

/** The tasks that are due. Their numbers are fetched only for these. */
export function useTodoCtaQuery() {
	const { data, loading, error, refetch } = useQuery(TODO_CALL_TO_ACTIONS_QUERY);
	const isDue = (...todos: TodoCta[]) =>
		todos.some((todo) =>
			data?.callToActions?.nodes.some(({ id, shouldShow }) => id === TODO_CTAS[todo] && shouldShow),
		);
	return {
		hasRequestsTodos: isDue(Work.NEW_REQUESTS, Work.COMPLETED_REQUESTS),
		hasQuotesTodos: isDue(
			Work.APPROVED_QUOTES,
			Work.CHANGES_REQUESTED_QUOTES,
			Work.CHANGES_REQUESTED_QUOTES_OVERDUE,
		),
		hasJobsTodos: isDue(Work.ACTION_REQUIRED_JOBS, Work.INVOICING_REQUIRED_JOBS),
		hasInvoicesTodos: isDue(Work.PAST_DUE_INVOICES, Work.PAST_DUE_INVOICES_OVERDUE),
		hasOverdueQuotes: isDue(Work.CHANGES_REQUESTED_QUOTES_OVERDUE),
		hasOverdueInvoices: isDue(Work.PAST_DUE_INVOICES_OVERDUE),
		hasMissingBankAccount: isDue(Payments.CONNECT_BANK_ACCOUNT),
		hasBankAccountBroken: isDue(Payments.BANK_ACCOUNT_BROKEN),
		hasAdditionalVerificationRequired: isDue(Payments.ADDITIONAL_VERIFICATION_REQUIRED),
		hasHostedOnboardingRequired: isDue(Payments.HOSTED_ONBOARDING_REQUIRED),
		isAnswered: data !== undefined,
		loading,
		error,
		refetch,
	};
}
