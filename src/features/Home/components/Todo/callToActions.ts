/** Work that the office has to do. */
export enum WorkActionEnum {
	/**
	 * The values also serve as the row ids that useWorkTodos and useSetupTodos give their tasks,
	 * so changing one changes the id of its row.
	 */
	NEW_REQUESTS = "newRequests",
	COMPLETED_REQUESTS = "completedRequests",
	CHANGES_REQUESTED_QUOTES = "changesRequestedQuotes",
	SAMPLE_QUOTE_AWAITING_RESPONSE = "sampleQuoteAwaitingResponse",
	APPROVED_QUOTES = "approvedQuotes",
	ACTION_REQUIRED_JOBS = "actionRequiredJobs",
	INVOICING_REQUIRED_JOBS = "invoicingRequiredJobs",
	PAST_DUE_INVOICES = "pastDueInvoices",
	/**
	 * Takes the place of CHANGES_REQUESTED_QUOTES as the id of the same row while the service's
	 * overdue prompt is shown. It doesn't add a second row.
	 */
	CHANGES_REQUESTED_QUOTES_OVERDUE = "changesRequestedQuotesOverdue",
	PAST_DUE_INVOICES_OVERDUE = "pastDueInvoicesOverdue",
}

/** What is missing before the business is paid out its clients' payments. */
export enum BriskoPaymentsSetupToDoEnum {
	/**
	 * Also decides whether the undeposited amount is fetched, which describes this task.
	 */
	CONNECT_BANK_ACCOUNT = "connectBankAccount",
	BANK_ACCOUNT_BROKEN = "bankAccountBroken",
	ADDITIONAL_VERIFICATION_REQUIRED = "additionalVerificationRequired",
	HOSTED_ONBOARDING_REQUIRED = "hostedOnboardingRequired",
}

/** The service's prompts, which decide what is due. */
export const TODO_CTAS = {
	[WorkActionEnum.CHANGES_REQUESTED_QUOTES_OVERDUE]:
		"suggested_action_changes_requested_quotes_overdue",
	[WorkActionEnum.PAST_DUE_INVOICES_OVERDUE]: "suggested_action_past_due_invoices_overdue",
	[WorkActionEnum.NEW_REQUESTS]: "suggested_action_new_requests",
	[WorkActionEnum.COMPLETED_REQUESTS]: "suggested_action_completed_requests",
	[WorkActionEnum.APPROVED_QUOTES]: "suggested_action_approved_quotes",
	[WorkActionEnum.CHANGES_REQUESTED_QUOTES]: "suggested_action_changes_requested_quotes",
	[WorkActionEnum.ACTION_REQUIRED_JOBS]: "suggested_action_required_jobs",
	[WorkActionEnum.INVOICING_REQUIRED_JOBS]: "suggested_action_invoicing_required_jobs",
	[WorkActionEnum.PAST_DUE_INVOICES]: "suggested_action_past_due_invoices",
	[BriskoPaymentsSetupToDoEnum.CONNECT_BANK_ACCOUNT]: "suggested_action_connect_bank_account",
	[BriskoPaymentsSetupToDoEnum.BANK_ACCOUNT_BROKEN]: "suggested_action_bank_account_broken",
	[BriskoPaymentsSetupToDoEnum.ADDITIONAL_VERIFICATION_REQUIRED]:
		"suggested_action_additional_verification_required",
	[BriskoPaymentsSetupToDoEnum.HOSTED_ONBOARDING_REQUIRED]:
		"suggested_action_hosted_onboarding_required",
} as const;

export type TodoCta = keyof typeof TODO_CTAS;
