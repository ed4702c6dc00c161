import { AiAssistantUnifiedConversationSource } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { HistoryMessage } from "../../layer/useConversationHistory";
import type { StoredItem } from "./ConversationTracker";

const source = AiAssistantUnifiedConversationSource.VOICE;

/** What two people would remember of a talk, as the service tells of it once it has it. */
export const spokenMessages = (items: readonly StoredItem[]): HistoryMessage[] =>
	items.flatMap(({ clientCreatedAt: createdAt, content }): HistoryMessage[] => {
		const { userMessage, assistantMessage } = content;
		if (userMessage)
			return [
				{
					__typename: "AiAssistantUnifiedConversationRequest",
					requestId: randomUUID(),
					createdAt,
					source,
					text: userMessage.content,
				},
			];
		if (!assistantMessage) return [];
		return [
			{
				__typename: "AiAssistantUnifiedConversationResponse",
				responseId: randomUUID(),
				createdAt,
				source,
				text: assistantMessage.content,
				footnotes: [],
				referencedObjects: [],
				followups: [],
				actions: [],
				visuals: [],
				errors: [],
			},
		];
	});
