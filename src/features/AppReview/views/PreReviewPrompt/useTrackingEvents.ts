import { useMemo } from "react";
import { CTA_CLICKED, CTA_DISMISSED, CTA_VIEWED, recordEvent } from "@/utils/analytics";

export function useTrackingEvents(app: string) {
	return useMemo(() => {
		const track = (event: string, name: string, details?: { text: string }) =>
			recordEvent({
				name: event,
				customAttributes: { app, source: "app_store_reviews", name, ...details },
				sendToAmplitude: true,
			});
		return {
			trackLoveItClicked: () =>
				track(CTA_CLICKED, "positive_pre_review_prompt_response", { text: "love it" }),
			trackNeedsWorkClicked: () =>
				track(CTA_CLICKED, "negative_pre_review_prompt_response", { text: "needs work" }),
			trackLeaveFeedbackClicked: () => track(CTA_CLICKED, "mobile_feedback_url"),
			trackFeedbackPromptCancelled: () => track(CTA_DISMISSED, "cancel_in_app_feedback"),
			trackNativeReviewPromptViewed: () => track(CTA_VIEWED, "native_app_review_prompt"),
			trackPreReviewPromptViewed: () => track(CTA_VIEWED, "pre_review_prompt"),
		};
	}, [app]);
}
