import { SmsMessageTemplate } from "@/graphql/enums";
import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import {
	INTERACTED_WITH_REVIEW_AND_SEND,
	INVOICE_SENT,
	QUOTE_SENT,
	recordEvent,
} from "@/utils/analytics";

/** Records how new accounts send their first quotes and invoices. */
export function useSendAnalytics(messageType: SmsMessageTemplate) {
	const isYoungAccount = useIsAccountCreatedWithin30Days();
	const isQuote = messageType === SmsMessageTemplate.QUOTE_SENT;
	const isInvoice = messageType === SmsMessageTemplate.INVOICE_SENT;
	const record = (action: string) => {
		if (!isYoungAccount || !(isQuote || isInvoice)) return;
		recordEvent({
			name: INTERACTED_WITH_REVIEW_AND_SEND,
			customAttributes: { source: isQuote ? "quote" : "invoice", action },
			sendToAmplitude: true,
		});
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
