import { useCallback } from "react";
import { TabView, useTovelNavigation } from "@/navigation/routes";
import { links } from "@/platform/links";
import { recordEvent } from "@/utils/analytics";
import { encodedId } from "@/utils/encodedId";
import { toBriskoDeepLink } from "@/utils/links";
import { recordError } from "@/utils/logging";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";
import { findLinkedRecord, isTouchableReviewActivity } from "./linkedRecord";

/** The service's text for the action of an entry about a new note. */
const ADDED_NOTE_ACTION = "added a note";

function recordInteraction({ badgeText, type }: ActivityFeedItem) {
	recordEvent({
		name: "interacted_with_activity_feed_item",
		customAttributes: { interaction: "deep_link", isBadgeDisplayed: badgeText !== null, type },
		sendToAmplitude: true,
		sendToFirebase: false,
	});
}

function openReview({ deepLink }: ActivityFeedItem) {
	links.openURL(toBriskoDeepLink(deepLink ?? "")).catch((error) => {
		recordError(`Activity feed notification on press failed to open deep link: ${error}`);
	});
}

/** Opens what an entry points to: a record, or a review in the web application. */
export function useOpenActivityFeedItem() {
	const openRecord = useTovelNavigation();
	return useCallback(
		(item: ActivityFeedItem) => {
			const isReview = isTouchableReviewActivity(item);
			if (isReview || item.type === "visit") recordInteraction(item);
			if (isReview) {
				openReview(item);
				return;
			}
			const linkedRecord = findLinkedRecord(item);
			if (!linkedRecord) {
				recordError(
					`Activity feed notification on press failed because ${item.linkType} is undefined`,
				);
				return;
			}
			const tab = item.action === ADDED_NOTE_ACTION ? TabView.Notes : TabView.Info;
			openRecord(encodedId(linkedRecord.id), linkedRecord.kind, tab);
		},
		[openRecord],
	);
}
