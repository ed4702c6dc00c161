import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { CustomFieldValue } from "@/components/CustomField";
import { Form } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { navigateBack, type RouteParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import {
	CUSTOM_DATE,
	DATE_SENT,
	InvoiceDetailsInputsCard,
	logReviewRequestToggleChangeOnSave,
	readDays,
	toAccountDay,
	toSentDate,
} from "../../components/InvoiceDetailsInputs";
import { messages } from "./messages";
import type { InvoiceDetailsChange } from "./useInvoiceEdits";

type Details = RouteParams["InvoiceDetailsEdit"]["invoiceDetails"];

export interface InvoiceDetailsFormState {
	customFields: readonly CustomFieldValue[];
	allowReviewRequest?: boolean;
	issuedDateSelector: string;
	issuedDate?: Date;
	invoiceNumber?: string | number | null;
	/** Days as a text, or "custom". */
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

export function toChange(
	values: InvoiceDetailsFormState,
	status: InvoiceStatusTypeEnum = InvoiceStatusTypeEnum.DRAFT,
): InvoiceDetailsChange {
	// Only a draft can be dated on the day that it is sent.
	const hasIssuedDate =
		status !== InvoiceStatusTypeEnum.DRAFT || values.issuedDateSelector === CUSTOM_DATE;
	return {
		customFields: values.customFields,
		allowReviewRequest: values.allowReviewRequest,
		invoiceNumber: values.invoiceNumber ? String(values.invoiceNumber) : undefined,
		issuedDate: toSentDate(values.issuedDate, hasIssuedDate),
		dueDate: toSentDate(values.dueDate, values.invoiceNet === CUSTOM_DATE),
		invoiceNet: readDays(values.invoiceNet),
		subject: values.invoiceTitle.trim(),
		salespersonId: values.salespersonId,
	};
}

export const InvoiceDetails = needsParams(["invoiceDetails", "onSubmit"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.detailsTitle));
	const {
		invoiceDetails,
		onSubmit,
		onSuccess = navigateBack,
	} = useRoute().params as RouteParams["InvoiceDetailsEdit"];
	const { defaultInvoiceNet = 30 } = useAccountContext().account;
	const { timeZone } = useTimezoneAndCurrencyData();

	async function save(values: InvoiceDetailsFormState) {
		const { data } = await onSubmit(toChange(values, invoiceDetails.invoiceStatus));
		if (data?.invoice) return values;
		const failure: FormSubmitError = {
			errorType: FormSubmitErrorType.UserError,
			userErrors: { invoice: formatMessage(commonMessages.defaultError) },
		};
		throw failure;
	}
	return (
		<Form<InvoiceDetailsFormState, InvoiceDetailsFormState>
			initialValues={useMemo(
				() => toFormState(invoiceDetails, timeZone),
				[invoiceDetails, timeZone],
			)}
			saveButtonLabel={formatMessage(messages.saveDetails)}
			showStickySaveButton
			onSubmit={save}
			onSubmitSuccess={({ allowReviewRequest }) => {
				logReviewRequestToggleChangeOnSave({
					source: "invoice_edit",
					previous: invoiceDetails.allowReviewRequest ?? false,
					saved: allowReviewRequest,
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
