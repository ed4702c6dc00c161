import { SmsMessageTemplate } from "@/graphql/enums";
import { useTrackFirstSending } from "@/hooks/useTrackFirstSending";
import { INVOICE_SENT, QUOTE_SENT, recordEvent } from "@/utils/analytics";

/** Records how quotes and invoices are sent. */
export function useSendAnalytics(messageType: SmsMessageTemplate) {
	const isQuote = messageType === SmsMessageTemplate.QUOTE_SENT;
	const isInvoice = messageType === SmsMessageTemplate.INVOICE_SENT;
	const trackFirstSending = useTrackFirstSending(isQuote ? "quote" : "invoice");
	const record = (action: string) => {
		if (isQuote || isInvoice) trackFirstSending(action);
	};
	return {
		recordClickedRecipient: () => record("Clicked sms recipient"),
		recordUpdatedContent: () => record("Updated text message content"),
		recordSent() {
			if (isQuote || isInvoice)
				recordEvent({
					name: isQuote ? QUOTE_SENT : INVOICE_SENT,
					customAttributes: { type: "SMS" },
					sendToAmplitude: true,
				});
		},
	};
}
