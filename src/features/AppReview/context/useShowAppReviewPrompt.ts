import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { isToday } from "date-fns";
import { useCallback, useContext, useEffect, useMemo, useState } from "react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { settings } from "@/platform/settings";
import { SessionContext } from "@/providers/Session";
import { isAppium } from "@/utils/analytics";
import { failureOrSuccessFromPromise } from "@/utils/result";
import { LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY, storage, storeOptional } from "@/utils/storage";
import type { AppReview } from "./AppReviewContext";
import {
	APP_REVIEW_CTA_LOOKUP_QUERY,
	APP_REVIEW_CTA_SHOWN_MUTATION,
	APP_REVIEW_LOVED_IT_CTA_SHOWN_MUTATION,
} from "./documents";

const arePromptsEnabled = () => settings.CTA_POPUPS_ENABLED === "true" && !isAppium;

/** The service is asked once a day at most, whoever is signed in. */
function isCheckDue(): boolean {
	const lastCheckedAt = storage.readString(LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY);
	return !lastCheckedAt || !isToday(new Date(lastCheckedAt));
}

export function useShowAppReviewPrompt(): AppReview {
	const client = useApolloClient();
	const userId = useContext(SessionContext).session?.userId;
	/** The user who shall see the prompt. Another one who signs in meanwhile doesn't. */
	const [promptedUserId, setPromptedUserId] = useState<string>();

	const [checkEligibility] = useOneAtATime(async () => {
		if (!userId || !isCheckDue()) return;
		const result = await failureOrSuccessFromPromise(
			client.query({ query: APP_REVIEW_CTA_LOOKUP_QUERY, fetchPolicy: "network-only" }),
		);
		// Without a response, the next check may follow today.
		if (result.type === "failure" || !result.success.data) return;
		storeOptional(LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY, new Date().toISOString());
		const { callToAction } = result.success.data;
		const shouldPrompt = arePromptsEnabled() && callToAction?.shouldShow;
		setPromptedUserId(shouldPrompt ? userId : undefined);
	});
	useEffect(() => {
		if (userId) void checkEligibility();
	}, [userId, checkEligibility]);

	/** A failure has no effect: the user may then see the prompt another time. */
	const reportShown = useCallback(
		(mutation: TypedDocumentNode<unknown, Record<string, never>>) =>
			void failureOrSuccessFromPromise(client.mutate({ mutation })),
		[client],
	);
	const shouldShowAppReviewPrompt = promptedUserId !== undefined && promptedUserId === userId;
	return useMemo(
		() => ({
			shouldShowAppReviewPrompt,
			setUserSeenAppReviewPrompt() {
				setPromptedUserId(undefined);
				reportShown(APP_REVIEW_CTA_SHOWN_MUTATION);
			},
			refreshAppReviewPromptCTAStatus: () => void checkEligibility(),
			markLovedItCTAShown: () => reportShown(APP_REVIEW_LOVED_IT_CTA_SHOWN_MUTATION),
		}),
		[shouldShowAppReviewPrompt, checkEligibility, reportShown],
	);
}
