import { useMemo } from "react";
import { useIntl } from "react-intl";
import { type CustomFieldValue, changedCustomFields } from "@/components/CustomField";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { fetchNewest } from "@/graphql/submit";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { navigateBack, type RouteParams, useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import {
	CUSTOM_DATE,
	DATE_SENT,
	InvoiceDetailsInputsCard,
	logReviewRequestToggleChangeOnSave,
	parseInvoiceNet,
	toAccountDay,
	toSubmittedDate,
} from "../../components/InvoiceDetailsInputs";
import { useFreshInvoice } from "../../hooks";
import { messages } from "./messages";
import type { InvoiceDetailsChange } from "./useInvoiceEdits";

type Details = RouteParams["InvoiceDetailsEdit"]["invoiceDetails"];

interface InvoiceDetailsFormState {
	customFields: readonly CustomFieldValue[];
	allowReviewRequest?: boolean;
	issuedDateSelector: string;
	issuedDate?: Date;
	invoiceNumber?: string | number | null;
	/** The number of days as a string, or "custom". */
	invoiceNet: string;
	dueDate?: Date;
	invoiceTitle: string;
	salespersonId?: string;
}

export function toFormState(details: Details, timeZone: string): InvoiceDetailsFormState {
	const hasNet = typeof details.invoiceNet === "number";
	return {
		customFields: details.customFields,
		allowReviewRequest: details.allowReviewRequest,
		issuedDateSelector: details.issuedDate ? CUSTOM_DATE : DATE_SENT,
		issuedDate: toAccountDay(details.issuedDate, timeZone),
		invoiceNumber: details.invoiceNumber,
		invoiceNet: hasNet ? String(details.invoiceNet) : CUSTOM_DATE,
		dueDate: hasNet ? undefined : toAccountDay(details.dueDate, timeZone),
		invoiceTitle: details.subject?.trim() ?? "",
		salespersonId: details.salespersonId,
	};
}

/** Sends only the changed fields, since other users may have changed the rest. */
export function toChange(
	changes: Partial<InvoiceDetailsFormState>,
	before: Partial<InvoiceDetailsFormState>,
	values: InvoiceDetailsFormState,
	timeZone: string,
	status: InvoiceStatusTypeEnum = InvoiceStatusTypeEnum.DRAFT,
): InvoiceDetailsChange {
	const { customFields, allowReviewRequest, invoiceNumber, invoiceTitle, salespersonId } = changes;
	// Only a draft can be dated on the day that it is sent.
	const hasIssuedDate =
		status !== InvoiceStatusTypeEnum.DRAFT || values.issuedDateSelector === CUSTOM_DATE;
	const isDated = "issuedDate" in changes || "issuedDateSelector" in changes;
	// The number of days to pay counts from the issue date.
	const isDue = isDated || "invoiceNet" in changes || "dueDate" in changes;
	return {
		...(customFields && { customFields: changedCustomFields(customFields, before.customFields) }),
		...(allowReviewRequest !== undefined && { allowReviewRequest }),
		...(invoiceNumber && { invoiceNumber: String(invoiceNumber) }),
		...(invoiceTitle !== undefined && { subject: invoiceTitle.trim() }),
		...(salespersonId !== undefined && { salespersonId: salespersonId || null }),
		...(isDated && {
			issuedDate: toSubmittedDate(values.issuedDate, hasIssuedDate, timeZone) ?? null,
		}),
		...(isDue && {
			dueDetails: {
				dueDate: toSubmittedDate(values.dueDate, values.invoiceNet === CUSTOM_DATE, timeZone),
				invoiceNet: parseInvoiceNet(values.invoiceNet),
			},
		}),
	};
}

export const InvoiceDetails = needsParams(["invoiceDetails", "onSubmit"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.detailsTitle));
	const {
		record,
		invoiceDetails,
		onSubmit,
		onSuccess = navigateBack,
	} = useParams("InvoiceDetailsEdit");
	const { defaultInvoiceNet = 30 } = useAccountContext().account;
	const { timeZone } = useTimezoneAndCurrencyData();

	const fetchInvoice = useFreshInvoice(record ?? "");

	/** A new issue date is sent with the terms, which others may have changed since the form opened. */
	async function readTerms(changes: Partial<InvoiceDetailsFormState>) {
		const isDated = "issuedDate" in changes || "issuedDateSelector" in changes;
		if (!record || !isDated || "invoiceNet" in changes || "dueDate" in changes) return {};
		const { invoiceNet, dueDate } = await fetchNewest(fetchInvoice);
		const newest = toFormState({ ...invoiceDetails, invoiceNet, dueDate }, timeZone);
		return { invoiceNet: newest.invoiceNet, dueDate: newest.dueDate };
	}

	const save = sendChanges<InvoiceDetailsFormState, void>(async (changes, before, values) => {
		const newest = { ...values, ...(await readTerms(changes)) };
		const { data } = await onSubmit(
			toChange(changes, before, newest, timeZone, invoiceDetails.invoiceStatus),
		);
		if (data?.invoice) return;
		const failure: FormSubmitError = {
			errorType: FormSubmitErrorType.UserError,
			userErrors: { invoice: formatMessage(commonMessages.defaultError) },
		};
		throw failure;
	});
	return (
		<Form<InvoiceDetailsFormState, InvoiceDetailsFormState>
			record={record}
			initialValues={useMemo(
				() => toFormState(invoiceDetails, timeZone),
				[invoiceDetails, timeZone],
			)}
			saveButtonLabel={formatMessage(messages.saveDetails)}
			showStickySaveButton
			onSubmit={async (values, ...changes) => {
				await save(values, ...changes);
				return values;
			}}
			onSubmitSuccess={({ allowReviewRequest }) => {
				logReviewRequestToggleChangeOnSave({
					source: "invoice_edit",
					previousValue: invoiceDetails.allowReviewRequest ?? false,
					savedValue: allowReviewRequest,
				});
				onSuccess();
			}}
			errorTitle={formatMessage(messages.detailsNotSaved)}
		>
			<InvoiceDetailsInputsCard
				defaultNet={defaultInvoiceNet}
				invoiceStatus={invoiceDetails.invoiceStatus}
				nextDateToSendReviewSms={invoiceDetails.nextDateToSendReviewSms}
			/>
		</Form>
	);
});
