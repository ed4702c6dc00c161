import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import { INTERACTED_WITH_REVIEW_AND_SEND, recordEvent } from "@/utils/analytics";

/** Records what users do after the preview of a quote or an invoice. */
export function useTrackReview(source: "quote" | "invoice") {
	const isYoungAccount = useIsAccountCreatedWithin30Days();
	return (action: string) =>
		recordEvent({
			name: INTERACTED_WITH_REVIEW_AND_SEND,
			customAttributes: { source, action },
			sendToAmplitude: isYoungAccount,
		});
}
