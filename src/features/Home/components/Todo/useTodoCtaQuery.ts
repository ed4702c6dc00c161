/*
 * Fetches the service's prompts and condenses them into flags. The flags for requests, quotes,
 * jobs and invoices decide what useTodoItemsQuery fetches, and the others mark single tasks as due
 * or overdue.
 */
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
	// Empty while loading as well as after a null answer, so all flags are false in both cases.
	// Only isLoaded tells them apart.
	const callToActions = data?.callToActions?.nodes ?? [];
	const dueIds = callToActions.filter(({ shouldShow }) => shouldShow).map(({ id }) => id);
	// If only "suggested_action_past_due_invoices_overdue" is shown, hasInvoicesTodos and
	// hasOverdueInvoices are true and hasJobsTodos is false.
	const isAnyDue = (...todos: TodoCta[]) => todos.some((todo) => dueIds.includes(TODO_CTAS[todo]));
	return {
		hasRequestsTodos: isAnyDue(Work.NEW_REQUESTS, Work.COMPLETED_REQUESTS),
		hasQuotesTodos: isAnyDue(
			Work.APPROVED_QUOTES,
			Work.CHANGES_REQUESTED_QUOTES,
			Work.CHANGES_REQUESTED_QUOTES_OVERDUE,
		),
		hasJobsTodos: isAnyDue(Work.ACTION_REQUIRED_JOBS, Work.INVOICING_REQUIRED_JOBS),
		hasInvoicesTodos: isAnyDue(Work.PAST_DUE_INVOICES, Work.PAST_DUE_INVOICES_OVERDUE),
		hasOverdueQuotes: isAnyDue(Work.CHANGES_REQUESTED_QUOTES_OVERDUE),
		hasOverdueInvoices: isAnyDue(Work.PAST_DUE_INVOICES_OVERDUE),
		hasMissingBankAccount: isAnyDue(Payments.CONNECT_BANK_ACCOUNT),
		hasBankAccountBroken: isAnyDue(Payments.BANK_ACCOUNT_BROKEN),
		hasAdditionalVerificationRequired: isAnyDue(Payments.ADDITIONAL_VERIFICATION_REQUIRED),
		hasHostedOnboardingRequired: isAnyDue(Payments.HOSTED_ONBOARDING_REQUIRED),
		isLoaded: data !== undefined,
		loading,
		error,
		refetch,
	};
}
