import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { INTERACTED_WITH_REVIEW_AND_SEND, recordEvent } from "@/utils/analytics";

/** How people go on from the preview of a quote or an invoice. */
export function useRecordReview(source: "quote" | "invoice") {
	const isYoungAccount = useIsAccountCreatedWithin30Days();
	return (action: string) =>
		recordEvent({
			name: INTERACTED_WITH_REVIEW_AND_SEND,
			customAttributes: { source, action },
			sendToAmplitude: isYoungAccount,
		});
}
