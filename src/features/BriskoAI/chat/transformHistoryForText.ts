import type { HistoryMessage } from "../layer/useConversationHistory";
import { buildAnswer, buildQuestion, type ChatMessage } from "./chatMessage";

function toChatMessage(message: HistoryMessage): ChatMessage | undefined {
	switch (message.__typename) {
		case "AiAssistantUnifiedConversationRequest":
			return message.text ? buildQuestion(message.text, message) : undefined;
		case "AiAssistantUnifiedConversationResponse":
			return buildAnswer(message, { ...message, requestId: message.responseId });
		default:
			// The assistant's tool calls aren't shown.
			return undefined;
	}
}

/** Converts the stored conversation for the text chat: sorted by time, with each answer below its question. */
export function transformHistoryForText(messages: readonly HistoryMessage[]): ChatMessage[] {
	const timeOf = (message: HistoryMessage) => ("createdAt" in message ? message.createdAt : "");
	const requests = new Map<string, Map<string, ChatMessage>>();
	for (const each of [...messages].sort((a, b) => (timeOf(a) < timeOf(b) ? -1 : 1))) {
		const message = toChatMessage(each);
		if (!message) continue;
		const request = requests.get(message.requestId) ?? new Map<string, ChatMessage>();
		requests.set(message.requestId, request.set(message._id, message));
	}
	return [...requests.values()].flatMap((request) => [...request.values()]);
}
