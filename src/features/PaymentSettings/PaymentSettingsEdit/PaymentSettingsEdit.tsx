import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { messages } from "./messages";
import {
	PaymentSettingsEditFormContent,
	type PaymentSettingsValues,
} from "./PaymentSettingsEditFormContent";

interface PaymentSettingsEditProps {
	/** The document's id; absent for an unsaved one. */
	record?: string;
	acceptCreditCardPayment?: boolean | null;
	acceptBankPayment?: boolean | null;
	/** A boolean for invoices, and absent for quotes. */
	acceptPartialPayment?: boolean | null;
	/** Only for quotes. */
	mandatoryPaymentMethodOnFile?: boolean | null;
	/** Called with the changes. Rejects with a `FormSubmitError`. */
	handleSubmit: (changes: PaymentSettingsValues) => Promise<unknown>;
	navigateBackToWorkObject: () => void;
}

/** How the client may pay one quote's deposit or one invoice. */
export function PaymentSettingsEdit({
	record,
	acceptCreditCardPayment,
	acceptBankPayment,
	acceptPartialPayment,
	mandatoryPaymentMethodOnFile,
	handleSubmit,
	navigateBackToWorkObject,
}: PaymentSettingsEditProps) {
	const { formatMessage } = useIntl();
	const closeOnce = useDoubleSubmitGuard(navigateBackToWorkObject);
	const isInvoice = typeof acceptPartialPayment === "boolean";
	const initialValues: PaymentSettingsValues = {
		allowPortelloCreditCardPayments: Boolean(acceptCreditCardPayment),
		allowPortelloAchPayments: Boolean(acceptBankPayment),
	};
	if (isInvoice) initialValues.allowPartialPayments = acceptPartialPayment;
	else initialValues.mandatoryPaymentMethodOnFile = Boolean(mandatoryPaymentMethodOnFile);
	return (
		<Form<PaymentSettingsValues>
			record={record}
			initialValues={initialValues}
			saveButtonLabel={formatMessage(messages.savePaymentSettingsButton)}
			showStickySaveButton
			onSubmit={sendChanges<PaymentSettingsValues, unknown>(({ changes }) => handleSubmit(changes))}
			onSubmitSuccess={closeOnce}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<PaymentSettingsEditFormContent objectName={isInvoice ? "Invoice" : "Quote"} />
		</Form>
	);
}
