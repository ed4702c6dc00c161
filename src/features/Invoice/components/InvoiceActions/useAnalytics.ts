import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { INTERACTED_WITH_REVIEW_AND_SEND, recordEvent } from "@/utils/analytics";

/** Records how new accounts send their first invoices. */
export function useAnalytics() {
	const isYoungAccount = useIsAccountCreatedWithin30Days();
	return {
		logViewedInvoicePreview: () => {
			if (!isYoungAccount) return;
			recordEvent({
				name: INTERACTED_WITH_REVIEW_AND_SEND,
				customAttributes: { source: "invoice", action: "Viewed Preview" },
				sendToAmplitude: true,
			});
		},
	};
}
