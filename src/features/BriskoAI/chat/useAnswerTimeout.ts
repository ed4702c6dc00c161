import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import { type Conversation, getAwaitedRequestId } from "./conversation";

/** The service sends something every few seconds while it works. Longer silence means no answer. */
const ANSWER_TIMEOUT_MS = 60_000;

/** Calls `onTimeout` when the service has been silent for too long about a question. */
export function useAnswerTimeout(
	conversation: Conversation,
	onTimeout: (requestId: string) => void,
): void {
	const awaitedRequestId = getAwaitedRequestId(conversation);
	/** The answer's text so far. Refetching an unchanged history doesn't restart the timeout. */
	const answerText = conversation.items.findLast(
		({ requestId }) => requestId === awaitedRequestId,
	)?.text;
	const latestOnTimeoutRef = useLatest(onTimeout);
	// biome-ignore lint/correctness/useExhaustiveDependencies: each piece of the answer restarts the timeout
	useEffect(() => {
		if (!awaitedRequestId) return;
		const timer = setTimeout(() => latestOnTimeoutRef.current(awaitedRequestId), ANSWER_TIMEOUT_MS);
		return () => clearTimeout(timer);
	}, [awaitedRequestId, answerText]);
}
