/**
 * Descriptors of the to-do list's texts, each with its id and the English default. The task hooks
 * hand titles on as descriptors, and useGetTodoDataList formats them together with the task's
 * number. Descriptions take another path: usePaymentTodos formats them itself, because a task
 * holds its description as a finished string.
 */
const id = "features.Home.components.Todo";

/**
 * Work titles use {number} twice, once as the figure and once to choose the plural form: 1 gives
 * "1 job needs action" and 3 gives "3 jobs need action". Setup and payment titles have no
 * placeholder, so the undefined number they are formatted with does no harm. The {amount} of
 * undepositedFunds arrives already formatted as currency. An id that changes here has to change in
 * messages.es.ts too, or the translation is no longer found.
 */
export const messages = {
	todoHeading: { id: `${id}.todoHeading`, defaultMessage: "To do" },
	caughtUp: { id: `${id}.caughtUp`, defaultMessage: "You're all caught up!" },
	coffee: { id: `${id}.coffee`, defaultMessage: "Enjoy a cup of coffee ☕\uFE0F" },
	connectBankAccount: {
		id: `${id}.connectBankAccount`,
		defaultMessage: "Add a bank account for your payouts",
	},
	undepositedFunds: { id: `${id}.undepositedFunds`, defaultMessage: "{amount} waits for it" },
	bankAccountBroken: {
		id: `${id}.bankAccountBroken`,
		defaultMessage: "Connect your bank account again",
	},
	bankAccountBrokenDetail: {
		id: `${id}.bankAccountBrokenDetail`,
		defaultMessage: "Payouts can't reach it",
	},
	additionalVerificationRequired: {
		id: `${id}.additionalVerificationRequired`,
		defaultMessage: "Verify a few more details for your payments",
	},
	hostedOnboardingRequired: {
		id: `${id}.hostedOnboardingRequired`,
		defaultMessage: "Finish setting up your payments",
	},
	pastDueInvoices: {
		id: `${id}.pastDueInvoices`,
		defaultMessage: "{number} past due {number, plural, one {invoice} other {invoices}}",
	},
	actionRequiredJobs: {
		id: `${id}.actionRequiredJobs`,
		defaultMessage: "{number} {number, plural, one {job needs} other {jobs need}} action",
	},
	invoicingRequiredJobs: {
		id: `${id}.invoicingRequiredJobs`,
		defaultMessage: "{number} {number, plural, one {job} other {jobs}} to invoice",
	},
	changesRequestedQuotes: {
		id: `${id}.changesRequestedQuotes`,
		defaultMessage: "{number} {number, plural, one {quote} other {quotes}} to change",
	},
	approvedQuotes: {
		id: `${id}.approvedQuotes`,
		defaultMessage: "{number} approved {number, plural, one {quote} other {quotes}}",
	},
	newRequests: {
		id: `${id}.newRequests`,
		defaultMessage: "{number} new {number, plural, one {request} other {requests}}",
	},
	completedRequests: {
		id: `${id}.completedRequests`,
		defaultMessage: "{number} assessed {number, plural, one {request} other {requests}}",
	},
	clientSetup: { id: `${id}.clientSetup`, defaultMessage: "Add your first client" },
	quoteSetup: { id: `${id}.quoteSetup`, defaultMessage: "Write your first quote" },
	sampleQuoteAwaitingResponse: {
		id: `${id}.sampleQuoteAwaitingResponse`,
		defaultMessage: "Approve the sample quote",
	},
	scheduleSetup: { id: `${id}.scheduleSetup`, defaultMessage: "Take a look at your schedule" },
	tryZuDesktop: { id: `${id}.tryZuDesktop`, defaultMessage: "Try Brisko on your computer" },
};
