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

const maySee = () => settings.CTA_POPUPS_ENABLED === "true" && !isAppium;

/** Asks the service once a day at most, also across users. */
function isCheckDue(): boolean {
	const last = storage.readString(LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY);
	return !last || !isToday(new Date(last));
}

export function useShowAppReviewPrompt(): AppReview {
	const client = useApolloClient();
	const userId = useContext(SessionContext).session?.userId;
	/** The user to ask. Another one who signs in meanwhile isn't asked. */
	const [dueFor, setDueFor] = useState<string>();

	const [check] = useOneAtATime(async () => {
		if (!userId || !isCheckDue()) return;
		const result = await failureOrSuccessFromPromise(
			client.query({ query: APP_REVIEW_CTA_LOOKUP_QUERY, fetchPolicy: "network-only" }),
		);
		// Without an answer the next check may follow today.
		if (result.type === "failure" || !result.success.data) return;
		storeOptional(LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY, new Date().toISOString());
		const { callToAction } = result.success.data;
		setDueFor(maySee() && callToAction?.shouldShow ? userId : undefined);
	});
	useEffect(() => {
		if (userId) void check();
	}, [userId, check]);

	const send = useCallback(
		(mutation: TypedDocumentNode<unknown, Record<string, never>>) =>
			void failureOrSuccessFromPromise(client.mutate({ mutation })),
		[client],
	);
	const shouldShowAppReviewPrompt = dueFor !== undefined && dueFor === userId;
	return useMemo(
		() => ({
			shouldShowAppReviewPrompt,
			setUserSeenAppReviewPrompt() {
				setDueFor(undefined);
				send(APP_REVIEW_CTA_SHOWN_MUTATION);
			},
			refreshAppReviewPromptCTAStatus: () => void check(),
			markLovedItCTAShown: () => send(APP_REVIEW_LOVED_IT_CTA_SHOWN_MUTATION),
		}),
		[shouldShowAppReviewPrompt, check, send],
	);
}
