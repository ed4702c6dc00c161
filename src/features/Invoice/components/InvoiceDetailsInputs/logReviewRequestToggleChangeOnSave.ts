import { INTERACTED_WITH_REVIEW_REQUEST_TOGGLE, recordEvent } from "@/utils/analytics";

interface ReviewRequestChange {
	source: "invoice_create" | "invoice_edit";
	previous: boolean;
	saved: boolean | undefined;
}

/** Records in analytics that a save has changed whether the client is asked for a review. */
export function logReviewRequestToggleChangeOnSave({
	source,
	previous,
	saved,
}: ReviewRequestChange): void {
	if (saved === undefined || saved === previous) return;
	recordEvent({
		name: INTERACTED_WITH_REVIEW_REQUEST_TOGGLE,
		customAttributes: { source, current_value: saved ? "on" : "off" },
		sendToAmplitude: true,
		sendToFirebase: false,
	});
}
