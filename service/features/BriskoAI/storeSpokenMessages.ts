import { randomUUID } from "node:crypto";
import type { Context, Fields } from "../../core/types";

const message = (kind: string, content: Fields) => ({
	__typename: `AiAssistantUnifiedConversation${kind}`,
	...content,
});

/**
 * Adds spoken messages to the written ones. An answer has the id of the question before it. After a bad
 * connection a phone may send the same items again, so they are recognised by session, time and content.
 */
export function storeSpokenMessages({ input }: Fields, { db }: Context): void {
	const { conversationId, modalitySessionId, items } = input;
	const [conversation] = db.where("AssistantConversation", "conversationId", conversationId);
	if (!conversation) throw new Error("This conversation is gone");
	const stored = new Set<string>(conversation.spoken ?? []);
	let requestUuid = randomUUID();
	for (const { clientCreatedAt: createdAt, content } of items) {
		const key = JSON.stringify([modalitySessionId, createdAt, content]);
		if (stored.has(key)) continue;
		stored.add(key);
		const { userMessage, assistantMessage, toolCall, toolResult, initMessage } = content;
		const shared = () => ({ requestUuid, createdAt, source: "VOICE" });
		if (userMessage || initMessage) requestUuid = randomUUID();
		if (initMessage) conversation.messages.push(message("Request", { ...shared(), text: null }));
		if (userMessage)
			conversation.messages.push(message("Request", { ...shared(), text: userMessage.content }));
		if (assistantMessage) {
			conversation.messages.push(
				message("Response", { ...shared(), text: assistantMessage.content }),
			);
			requestUuid = randomUUID();
		}
		if (toolCall)
			conversation.messages.push(
				message("ToolCallRequest", { toolCallRequestId: randomUUID(), createdAt, ...toolCall }),
			);
		if (toolResult)
			conversation.messages.push(
				message("ToolCallResponse", { toolCallResponseId: randomUUID(), createdAt, ...toolResult }),
			);
	}
	conversation.spoken = [...stored];
}
