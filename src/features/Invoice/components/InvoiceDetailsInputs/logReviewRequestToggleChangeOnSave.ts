import { INTERACTED_WITH_REVIEW_REQUEST_TOGGLE, recordEvent } from "@/utils/analytics";

interface ReviewRequestChange {
	source: "invoice_create" | "invoice_edit";
	previousValue: boolean;
	savedValue: boolean | undefined;
}

/** Records in analytics that a save has changed whether the client is asked for a review. */
export function logReviewRequestToggleChangeOnSave({
	source,
	previousValue,
	savedValue,
}: ReviewRequestChange): void {
	if (savedValue === undefined || savedValue === previousValue) return;
	recordEvent({
		name: INTERACTED_WITH_REVIEW_REQUEST_TOGGLE,
		customAttributes: { source, current_value: savedValue ? "on" : "off" },
		sendToAmplitude: true,
		sendToFirebase: false,
	});
}
