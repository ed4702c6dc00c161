import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { searchForResult } from "@/utils/unconfirmedRequests";
import { useLatest } from "@/utils/useLatest";
import { hasTextArrived } from "./hasTextArrived";
import { unconfirmedTexts } from "./unconfirmedTexts";

/** Calls back with each text that an earlier run of the app began to send, and that the service doesn't have. */
export function useLostTexts(conversationId: string, onLostText: (text: string) => void): void {
	const apollo = useApolloClient();
	const latestOnLostTextRef = useLatest(onLostText);
	useEffect(() => {
		async function searchForText(id: string, text: string, sentAt: number): Promise<void> {
			const { type } = await searchForResult({ sentAt, isQuiet: true }, () =>
				hasTextArrived(apollo, conversationId, id),
			);
			// Searched for again after the next start of the app.
			if (type === "unclear") return;
			if (type === "absent") latestOnLostTextRef.current(text);
			unconfirmedTexts.remove(conversationId, id);
		}
		for (const { id, text, sentAt } of unconfirmedTexts.takeFromEarlierRun(conversationId))
			void searchForText(id, text, sentAt);
	}, [apollo, conversationId]);
}
