import { useIntl } from "react-intl";
import { ClientContractDisclaimerEdit } from "@/components/ClientContractDisclaimer";
import { ClientMessageEdit, clientMessageEditMessages } from "@/components/ClientMessage";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { PaymentSettingsEdit } from "@/features/PaymentSettings";
import { navigateBack, useParams } from "@/navigation/routes";
import { useFreshQuote, useQuoteEdit } from "../../hooks";
import { messages } from "./messages";

export const QuoteEditClientMessage = needsParams(["quoteId"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(clientMessageEditMessages.title));
	const { quoteId, message, hasSignature } = useParams("QuoteEditClientMessage");
	const { handleEditQuote } = useQuoteEdit(quoteId);
	const fetchQuote = useFreshQuote(quoteId);

	async function fetchMessage() {
		const quote = await fetchQuote();
		return quote?.message;
	}

	return (
		<ClientMessageEdit
			record={quoteId}
			clientMessage={message}
			hasQuoteSignature={hasSignature}
			fetchText={fetchMessage}
			onSave={handleEditQuote}
			navigateBack={navigateBack}
		/>
	);
});

/** Edits the message of a quote that isn't saved yet. The form of the new quote keeps it. */
export const QuoteCreateClientMessage = needsParams(["onSave"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(clientMessageEditMessages.title));
	const { message, onSave } = useParams("QuoteCreateClientMessage");
	return <ClientMessageEdit clientMessage={message} onSave={onSave} navigateBack={navigateBack} />;
});

export const QuoteContractDisclaimer = needsParams(["onSave"], () => {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteContractDisclaimer");
	useModalTitle(
		formatMessage(
			params.contractDisclaimer ? messages.editContractDisclaimer : messages.addContractDisclaimer,
		),
	);
	return <ClientContractDisclaimerEdit {...params} navigateBack={navigateBack} />;
});

export const QuoteEditPaymentSettings = needsParams(["onSubmit"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.paymentSettingsModalHeaderTitle));
	const { onSubmit, onSuccess = navigateBack, ...settings } = useParams("QuoteEditPaymentSettings");
	return (
		<PaymentSettingsEdit
			{...settings}
			handleSubmit={onSubmit}
			navigateBackToWorkObject={onSuccess}
		/>
	);
});
