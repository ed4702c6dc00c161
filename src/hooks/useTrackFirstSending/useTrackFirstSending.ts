import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { INTERACTED_WITH_REVIEW_AND_SEND, recordEvent } from "@/utils/analytics";

/** Records how new accounts send their first quotes and invoices. */
export function useTrackFirstSending(source: "quote" | "invoice") {
	const isYoungAccount = useIsAccountCreatedWithin30Days();
	return (action: string) => {
		if (!isYoungAccount) return;
		recordEvent({
			name: INTERACTED_WITH_REVIEW_AND_SEND,
			customAttributes: { source, action },
			sendToAmplitude: true,
		});
	};
}
