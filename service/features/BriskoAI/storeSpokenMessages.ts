import { randomUUID } from "node:crypto";
import type {
	AiAssistantClientConversationContentInput,
	MutationArguments,
} from "../../core/arguments.generated";
import type { Context, Fields } from "../../core/types";

const messageOfKind = (kind: string, fields: Fields): Fields => ({
	__typename: `AiAssistantUnifiedConversation${kind}`,
	...fields,
});

/** The message for an item's content, which is of one kind. Errors aren't messages. */
function messageFor(
	content: AiAssistantClientConversationContentInput,
	createdAt: string,
	requestUuid: string,
): Fields | undefined {
	const { initMessage, userMessage, assistantMessage, toolCall, toolResult } = content;
	const spokenFields = { requestUuid, createdAt, source: "VOICE" };
	if (initMessage) return messageOfKind("Request", { ...spokenFields, text: null });
	if (userMessage) return messageOfKind("Request", { ...spokenFields, text: userMessage.content });
	if (assistantMessage)
		return messageOfKind("Response", { ...spokenFields, text: assistantMessage.content });
	if (toolCall) {
		const toolCallRequestId = randomUUID();
		return messageOfKind("ToolCallRequest", { toolCallRequestId, createdAt, ...toolCall });
	}
	if (toolResult) {
		const toolCallResponseId = randomUUID();
		return messageOfKind("ToolCallResponse", { toolCallResponseId, createdAt, ...toolResult });
	}
	return undefined;
}

/**
 * Adds spoken messages to the written ones. An answer has the id of the question before it. After a bad
 * connection a phone may send the same items again, so they are recognised by session, time and content.
 */
export function storeSpokenMessages(
	{ input }: MutationArguments["aiAssistantClientConversationStore"],
	{ db }: Context,
): void {
	const { conversationId, modalitySessionId, items } = input;
	const [conversation] = db.where("AssistantConversation", "conversationId", conversationId);
	if (!conversation) throw new Error("This conversation is gone");
	const storedItems = new Set<string>(conversation.storedSpokenItems ?? []);
	let requestUuid = randomUUID();
	for (const { clientCreatedAt, content } of items) {
		const item = JSON.stringify([modalitySessionId, clientCreatedAt, content]);
		if (storedItems.has(item)) continue;
		storedItems.add(item);
		const isQuestion = content.userMessage || content.initMessage;
		if (isQuestion) requestUuid = randomUUID();
		const message = messageFor(content, clientCreatedAt, requestUuid);
		if (message) conversation.messages.push(message);
		// What follows an answer belongs to no question until the user speaks again.
		if (content.assistantMessage) requestUuid = randomUUID();
	}
	conversation.storedSpokenItems = [...storedItems];
}
