import * as names from "./names";
import type { RouteName } from "./screenGroups";

/**
 * The parameter with the record's id. Such a screen opens above the others (`openRecordsAbove`). In the browser it is the
 * only parameter within the address.
 */
export const recordParams: Partial<Record<RouteName, string>> = {
	[names.CLIENT_VIEW_ROUTE]: "clientId",
	[names.CLIENT_PROPERTIES_ROUTE]: "clientId",
	[names.JOB_VIEW_ROUTE]: "jobId",
	[names.JOB_VIEW_VISIT_LIST_ROUTE]: "jobId",
	[names.VISIT_VIEW_ROUTE]: "visitId",
	[names.QUOTE_VIEW_ROUTE]: "quoteId",
	[names.INVOICE_VIEW_ROUTE]: "invoiceId",
	[names.REQUEST_VIEW_ROUTE]: "requestId",
	[names.ASSESSMENT_VIEW_LOADER_ROUTE]: "assessmentId",
	[names.TASK_VIEW_ROUTE]: "id",
	[names.EXPENSE_VIEW_ROUTE]: "expenseId",
	[names.SMS_CONVERSATION_ROUTE]: "id",
	[names.USER_EDIT_PROFILE_ROUTE]: "userId",
	[names.RECEPTIONIST_CONVERSATION_ROUTE]: "sessionId",
	[names.MONEY_MANAGEMENT_CARD_DETAILS_ROUTE]: "cardId",
	[names.MONEY_MANAGEMENT_TRANSACTION_RECEIPT_ROUTE]: "transactionId",
	[names.VISIT_CREATE_ROUTE]: "jobId",
	[names.VISIT_SELECT_ROUTE]: "jobId",
	[names.VISIT_EDIT_ASSIGNED_TEAM_ROUTE]: "visitId",
	[names.VISIT_EDIT_SCHEDULE_ROUTE]: "visitId",
	[names.VISIT_EDIT_INSTRUCTIONS_ROUTE]: "visitId",
	[names.REQUEST_DETAILS_ROUTE]: "requestId",
	[names.REQUESTED_CHANGES_ROUTE]: "quoteId",
	[names.PAYMENT_DETAILS_ROUTE]: "balanceAdjustmentId",
};

/** Identifies the record or the form that a screen shows. Undefined for all other screens. */
export function screenIdentity(name: string, params: object = {}): string | undefined {
	const { formId, visit, initialInvoice } = params as {
		formId?: string;
		visit?: { id: string };
		initialInvoice?: object;
	};
	// Such forms hold typed input, which another one must not replace.
	if (name === names.VISIT_SUBMISSION_EDIT_ROUTE) return `${visit?.id} ${formId}`;
	if (name === names.INVOICE_CREATE_ROUTE) return initialInvoice && JSON.stringify(initialInvoice);
	return recordId(name, params);
}

/** The id of the record that a screen shows, if any. */
export function recordId(name: string, params: object | undefined): string | undefined {
	const idParam = recordParams[name as RouteName];
	if (!idParam) return undefined;
	const id = (params as Record<string, unknown> | undefined)?.[idParam];
	return typeof id === "string" || typeof id === "number" ? String(id) : undefined;
}
