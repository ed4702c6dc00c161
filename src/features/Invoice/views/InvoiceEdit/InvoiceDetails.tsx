import { useMemo } from "react";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { fetchNewest } from "@/graphql/submit";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { navigateBack, useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import {
	InvoiceDetailsInputsCard,
	logReviewRequestToggleChangeOnSave,
} from "../../components/InvoiceDetailsInputs";
import { useFreshInvoice } from "../../hooks";
import {
	type InvoiceDetailsFormState,
	isDueDateChanged,
	isIssuedDateChanged,
	toFormState,
	toInvoiceDetailsChange,
} from "./invoiceDetailsForm";
import { messages } from "./messages";

/** Edits an invoice's title, number, dates and custom fields. */
export const InvoiceDetails = needsParams(["invoiceDetails", "onSubmit"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.detailsTitle));
	const {
		record,
		invoiceDetails,
		onSubmit,
		onSuccess = navigateBack,
	} = useParams("InvoiceDetailsEdit");
	const { invoiceStatus } = invoiceDetails;
	const { defaultInvoiceNet = 30 } = useAccountContext().account;
	const { timeZone } = useTimezoneAndCurrencyData();
	const fetchInvoice = useFreshInvoice(record ?? "");
	const initialFormState = useMemo(
		() => toFormState(invoiceDetails, timeZone),
		[invoiceDetails, timeZone],
	);

	/** A new issue date is sent with the due date, which others may have changed since the form opened. */
	async function withCurrentDueDate(
		values: InvoiceDetailsFormState,
		changes: Partial<InvoiceDetailsFormState>,
	): Promise<InvoiceDetailsFormState> {
		const needsCurrentDueDate = isIssuedDateChanged(changes) && !isDueDateChanged(changes);
		if (!record || !needsCurrentDueDate) return values;
		const { invoiceNet, dueDate } = await fetchNewest(fetchInvoice);
		const currentValues = toFormState({ ...invoiceDetails, invoiceNet, dueDate }, timeZone);
		return { ...values, invoiceNet: currentValues.invoiceNet, dueDate: currentValues.dueDate };
	}

	const saveChanges = sendChanges<InvoiceDetailsFormState, void>(
		async ({ changes, valuesBefore, values }) => {
			const valuesToSend = await withCurrentDueDate(values, changes);
			const { data } = await onSubmit(
				toInvoiceDetailsChange(
					{ changes, valuesBefore, values: valuesToSend, invoiceStatus },
					timeZone,
				),
			);
			if (data?.invoice) return;
			// The schema allows a response with neither errors nor an invoice. Then nothing shows that the change was saved.
			const failure: FormSubmitError = {
				errorType: FormSubmitErrorType.UserError,
				userErrors: { invoice: formatMessage(commonMessages.defaultError) },
			};
			throw failure;
		},
	);

	return (
		<Form<InvoiceDetailsFormState, InvoiceDetailsFormState>
			record={record}
			initialValues={initialFormState}
			saveButtonLabel={formatMessage(messages.saveDetails)}
			showStickySaveButton
			onSubmit={async (values, changes, valuesBefore) => {
				await saveChanges(values, changes, valuesBefore);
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
				invoiceStatus={invoiceStatus}
				nextDateToSendReviewSms={invoiceDetails.nextDateToSendReviewSms}
			/>
		</Form>
	);
});
