import { AiAssistantUnifiedConversationSource } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { HistoryMessage } from "../../layer/useConversationHistory";
import type { StoredItem } from "./ConversationTracker";

const VOICE_SOURCE = AiAssistantUnifiedConversationSource.VOICE;

/** Converts recorded items to the messages that the service will return for them. */
export const toHistoryMessages = (items: readonly StoredItem[]): HistoryMessage[] =>
	items.flatMap(({ clientCreatedAt: createdAt, content }): HistoryMessage[] => {
		const { userMessage, assistantMessage, toolCall, toolResult } = content;
		if (toolCall)
			return [
				{
					__typename: "AiAssistantUnifiedConversationToolCallRequest",
					toolCallRequestId: randomUUID(),
					createdAt,
					...toolCall,
				},
			];
		if (toolResult)
			return [
				{
					__typename: "AiAssistantUnifiedConversationToolCallResponse",
					toolCallResponseId: randomUUID(),
					createdAt,
					...toolResult,
				},
			];
		if (userMessage)
			return [
				{
					__typename: "AiAssistantUnifiedConversationRequest",
					requestId: randomUUID(),
					createdAt,
					source: VOICE_SOURCE,
					text: userMessage.content,
				},
			];
		if (!assistantMessage) return [];
		return [
			{
				__typename: "AiAssistantUnifiedConversationResponse",
				responseId: randomUUID(),
				createdAt,
				source: VOICE_SOURCE,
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
