import { type CustomFieldValue, changedCustomFields } from "@/components/CustomField";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import type { RouteParams } from "@/navigation/routes";
import {
	CUSTOM_DATE,
	DATE_SENT,
	parseInvoiceNet,
	toAccountDay,
	toSubmittedDate,
} from "../../components/InvoiceDetailsInputs";
import type { InvoiceDetailsChange } from "./useInvoiceEdits";

type InvoiceDetailsParams = RouteParams["InvoiceDetailsEdit"]["invoiceDetails"];

export interface InvoiceDetailsFormState {
	customFields: readonly CustomFieldValue[];
	allowReviewRequest?: boolean;
	/** "date-sent" or "custom" */
	issuedDateSelector: string;
	issuedDate?: Date;
	invoiceNumber?: string | number | null;
	/** The number of days to pay as a string, or "custom". */
	invoiceNet: string;
	dueDate?: Date;
	invoiceTitle: string;
	salespersonId?: string;
}

export function toFormState(
	invoiceDetails: InvoiceDetailsParams,
	timeZone: string,
): InvoiceDetailsFormState {
	const { invoiceNet, issuedDate, dueDate } = invoiceDetails;
	const hasInvoiceNet = typeof invoiceNet === "number";
	return {
		customFields: invoiceDetails.customFields,
		allowReviewRequest: invoiceDetails.allowReviewRequest,
		issuedDateSelector: issuedDate ? CUSTOM_DATE : DATE_SENT,
		issuedDate: toAccountDay(issuedDate, timeZone),
		invoiceNumber: invoiceDetails.invoiceNumber,
		invoiceNet: hasInvoiceNet ? String(invoiceNet) : CUSTOM_DATE,
		dueDate: hasInvoiceNet ? undefined : toAccountDay(dueDate, timeZone),
		invoiceTitle: invoiceDetails.subject?.trim() ?? "",
		salespersonId: invoiceDetails.salespersonId,
	};
}

type FormChanges = Partial<InvoiceDetailsFormState>;

export const isIssuedDateChanged = (changes: FormChanges): boolean =>
	"issuedDate" in changes || "issuedDateSelector" in changes;

export const isDueDateChanged = (changes: FormChanges): boolean =>
	"invoiceNet" in changes || "dueDate" in changes;

interface FormSubmission {
	changes: FormChanges;
	valuesBefore: FormChanges;
	values: InvoiceDetailsFormState;
	invoiceStatus?: InvoiceStatusTypeEnum;
}

/** Contains only the changed fields, since other users may have changed the rest. */
export function toInvoiceDetailsChange(
	{ changes, valuesBefore, values, invoiceStatus = InvoiceStatusTypeEnum.DRAFT }: FormSubmission,
	timeZone: string,
): InvoiceDetailsChange {
	const { customFields, allowReviewRequest, invoiceNumber, invoiceTitle, salespersonId } = changes;
	const detailsChange: InvoiceDetailsChange = {};
	if (customFields)
		detailsChange.customFields = changedCustomFields(customFields, valuesBefore.customFields);
	if (allowReviewRequest !== undefined) detailsChange.allowReviewRequest = allowReviewRequest;
	if (invoiceNumber) detailsChange.invoiceNumber = String(invoiceNumber);
	if (invoiceTitle !== undefined) detailsChange.subject = invoiceTitle.trim();
	if (salespersonId !== undefined) detailsChange.salespersonId = salespersonId || null;
	if (isIssuedDateChanged(changes)) {
		// Only a draft can be dated on the day that it is sent.
		const hasIssuedDate =
			invoiceStatus !== InvoiceStatusTypeEnum.DRAFT || values.issuedDateSelector === CUSTOM_DATE;
		detailsChange.issuedDate = toSubmittedDate(values.issuedDate, hasIssuedDate, timeZone) ?? null;
	}
	// The number of days to pay counts from the issue date.
	if (isIssuedDateChanged(changes) || isDueDateChanged(changes)) {
		detailsChange.dueDetails = {
			dueDate: toSubmittedDate(values.dueDate, values.invoiceNet === CUSTOM_DATE, timeZone),
			invoiceNet: parseInvoiceNet(values.invoiceNet),
		};
	}
	return detailsChange;
}
