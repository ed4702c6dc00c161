import { useCallback, useEffect, useState } from "react";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { TextAILoader } from "../chat/TextAILoader";
import { recentTalk } from "./recentTalk";
import { useConversationHistory } from "./useConversationHistory";

/** Continues the conversation of this kind, even if it was spoken until a moment ago. */
export function BriskoAILoader({ intent }: { intent: AiAssistantConversationIntent }) {
	const history = useConversationHistory({ intent, modality: "TEXT" });
	const [talk, setTalk] = useState(() => recentTalk(intent));
	const { refetch } = history;
	const fetchAgain = useCallback(async () => {
		// Until the service has stored the spoken conversation, its history lacks the last words.
		const isStored = !recentTalk(intent);
		const answer = await refetch();
		if (isStored) setTalk(undefined);
		return answer;
	}, [intent, refetch]);
	useEffect(() => {
		talk?.stored.then(fetchAgain).catch(() => undefined);
	}, [talk, fetchAgain]);
	return (
		<TextAILoader
			{...history}
			isForSupport={intent === AiAssistantConversationIntent.PRODUCT_SUPPORT}
			data={talk?.history ?? history.data}
			refetch={fetchAgain}
		/>
	);
}
