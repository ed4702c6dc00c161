import { useCallback, useEffect, useState } from "react";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { TextAILoader } from "../chat/TextAILoader";
import { getRecentSpokenConversation } from "./recentSpokenConversation";
import { useConversationHistory } from "./useConversationHistory";

/** Continues the conversation of this kind, even if it was spoken until a moment ago. */
export function BriskoAILoader({ intent }: { intent: AiAssistantConversationIntent }) {
	const history = useConversationHistory({ intent, modality: "TEXT" });
	const [spokenConversation, setSpokenConversation] = useState(() =>
		getRecentSpokenConversation(intent),
	);
	const { refetch } = history;
	const refetchHistory = useCallback(async () => {
		// Until the service has stored the spoken conversation, its history lacks the last words.
		const isStored = !getRecentSpokenConversation(intent);
		const result = await refetch();
		if (isStored) setSpokenConversation(undefined);
		return result;
	}, [intent, refetch]);
	useEffect(() => {
		spokenConversation?.storagePromise.then(refetchHistory).catch(() => undefined);
	}, [spokenConversation, refetchHistory]);
	return (
		<TextAILoader
			{...history}
			isForSupport={intent === AiAssistantConversationIntent.PRODUCT_SUPPORT}
			data={spokenConversation?.history ?? history.data}
			refetch={refetchHistory}
		/>
	);
}
