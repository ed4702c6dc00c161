import { useIntl } from "react-intl";
import {
	ClientContractDisclaimerEdit,
	clientContractDisclaimerEditMessages,
} from "@/components/ClientContractDisclaimer";
import { ClientMessageEdit, clientMessageEditMessages } from "@/components/ClientMessage";
import { DiscountUpsert, discountUpsertMessages } from "@/components/DiscountUpsert";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { TaxRateSelector, taxRateSelectorMessages } from "@/components/TaxRateSelector";
import { onRemoveDiscount } from "@/features/LineItem";
import { PaymentSettingsEdit } from "@/features/PaymentSettings";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { navigateBack, useParams } from "@/navigation/routes";
import { getDiscountableTotal } from "../../utils/invoiceAmounts";
import { messages } from "./messages";
import { useInvoiceEdits } from "./useInvoiceEdits";

export const DiscountEdit = needsParams(["invoiceData"], () => {
	const { formatMessage } = useIntl();
	const { invoiceData, previousDiscountOptions } = useParams("InvoiceDiscountEdit");
	const { handleDiscountChange } = useInvoiceEdits(invoiceData.id);
	useModalTitle(
		formatMessage(
			previousDiscountOptions?.discountRate
				? discountUpsertMessages.editDiscount
				: discountUpsertMessages.addDiscount,
		),
	);
	return (
		<DiscountUpsert
			record={invoiceData.id}
			workObjectSubtotal={getDiscountableTotal(invoiceData)}
			previousDiscountOptions={previousDiscountOptions}
			onSubmit={handleDiscountChange}
			onRemove={() => onRemoveDiscount(handleDiscountChange)}
			navigateBackToWorkObject={navigateBack}
		/>
	);
});

export const TaxRateSelectorView = needsParams(["invoiceData"], () => {
	const { formatMessage } = useIntl();
	const { invoiceData } = useParams("InvoiceTaxRateSelector");
	const { handleTaxRateChange } = useInvoiceEdits(invoiceData.id);
	const closeScreen = useCloseScreen();
	useModalTitle(formatMessage(taxRateSelectorMessages.TaxRateSelector));
	return (
		<TaxRateSelector
			handleSubmit={({ id }) => handleTaxRateChange(id)}
			navigateBackToWorkObject={closeScreen}
			currentTaxRateId={invoiceData.taxDetails?.totalTaxRate?.id}
		/>
	);
});

/** Edits the message of a saved or an unsaved invoice. The screen that opens it saves the message. */
export const InvoiceClientMessage = needsParams(["onSave"], () => {
	useModalTitle(useIntl().formatMessage(clientMessageEditMessages.title));
	const { message, ...params } = useParams("InvoiceClientMessage");
	return <ClientMessageEdit {...params} clientMessage={message} navigateBack={navigateBack} />;
});

export const InvoiceContractDisclaimer = needsParams(["onSave"], () => {
	useModalTitle(useIntl().formatMessage(clientContractDisclaimerEditMessages.title));
	const params = useParams("InvoiceContractDisclaimer");
	return <ClientContractDisclaimerEdit {...params} navigateBack={navigateBack} />;
});

export const InvoiceEditPaymentSettings = needsParams(["onSubmit"], () => {
	useModalTitle(useIntl().formatMessage(messages.paymentSettingsTitle));
	const {
		onSubmit,
		onSuccess = navigateBack,
		acceptPartialPayment,
		...settings
	} = useParams("InvoiceEditPaymentSettings");
	return (
		<PaymentSettingsEdit
			{...settings}
			acceptPartialPayment={acceptPartialPayment ?? false}
			handleSubmit={onSubmit}
			navigateBackToWorkObject={onSuccess}
		/>
	);
});
