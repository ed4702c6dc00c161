import { SmsMessageTemplate } from "@/graphql/enums";
import { useTrackFirstSending } from "@/hooks/useTrackFirstSending";
import { INVOICE_SENT, QUOTE_SENT, recordEvent } from "@/utils/analytics";

/** Tracks how quotes and invoices are sent. For other messages, the functions do nothing. */
export function useSendAnalytics(messageType: SmsMessageTemplate) {
	const isQuote = messageType === SmsMessageTemplate.QUOTE_SENT;
	const isInvoice = messageType === SmsMessageTemplate.INVOICE_SENT;
	const isTracked = isQuote || isInvoice;
	const trackFirstSending = useTrackFirstSending(isQuote ? "quote" : "invoice");

	function trackAction(action: string): void {
		if (isTracked) trackFirstSending(action);
	}

	function trackSent(): void {
		if (!isTracked) return;
		recordEvent({
			name: isQuote ? QUOTE_SENT : INVOICE_SENT,
			customAttributes: { type: "SMS" },
			sendToAmplitude: true,
		});
	}
	return {
		trackRecipientFocus: () => trackAction("Clicked sms recipient"),
		trackTextChange: () => trackAction("Updated text message content"),
		trackSent,
	};
}
