import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { TextAILoader } from "../chat/TextAILoader";
import { useConversationHistory } from "./useConversationHistory";

/** Continues the conversation of the chosen kind. */
export const BriskoAILoader = ({ intent }: { intent: AiAssistantConversationIntent }) => (
	<TextAILoader {...useConversationHistory({ intent, modality: "TEXT" })} />
);
