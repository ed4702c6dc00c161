import { useMutation } from "@apollo/client/react";
import { useState } from "react";
import type { AiAssistantFeedbackSentiment } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { recordError } from "@/utils/logging";
import { AI_ASSISTANT_CREATE_FEEDBACK } from "./createFeedbackDocument";
import { addRating, useIsRated } from "./ratedAnswers";

/**
 * Rates an answer, once with the thumbs and once with "That helped.", since a thumbs-down still leads to
 * support. Resolves with whether the service accepted the rating.
 */
export function useFeedbackCreate(requestId: string, control: "thumbs" | "quick") {
	const ratingKey = `${control} ${requestId}`;
	const [send] = useMutation(AI_ASSISTANT_CREATE_FEEDBACK);
	const isSaved = useIsRated(ratingKey);
	const [hasFailed, setHasFailed] = useState(false);
	const [createFeedback, isSaving] = useOneAtATime(
		async (sentiment: AiAssistantFeedbackSentiment, comment: string): Promise<boolean> => {
			setHasFailed(false);
			try {
				const { data } = await send({ variables: { requestId, input: { sentiment, comment } } });
				const payload = data?.aiAssistantFeedbackCreate;
				if (!payload) throw new Error("no data in response");
				const [userError] = payload.userErrors;
				if (userError) throw new Error(`user error: ${userError.message}`);
				addRating(ratingKey);
				return true;
			} catch (error) {
				recordError(`Failed to submit feedback because of ${(error as Error).message}`);
				setHasFailed(true);
				return false;
			}
		},
	);
	return { createFeedback, isSaving, isSaved, hasFailed };
}
