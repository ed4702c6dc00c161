import { randomUUID } from "node:crypto";
import { HttpError, UserError } from "../../core/errors";
import type { Domain } from "../../core/types";
import { answerPrompt, conversationFor } from "./conversation";
import { storeSpokenMessages } from "./storeSpokenMessages";
import { runAgentTask } from "./voice/agent";
import { registerVoiceKey, speakToPhone, takeCall } from "./voice/calls";

export const rest: Domain["rest"] = {
	"GET /voice_ai_disposable_key": ({ context }) => {
		if (!context) throw new HttpError(401, { errors: { system: "Sign in first" } });
		const key = `voice-${randomUUID()}`;
		registerVoiceKey(key, context.business);
		return { value: key, expires_at: +context.now + 60_000 };
	},
	"POST /v1/realtime": takeCall,
};

export const onChange: Domain["onChange"] = ({ record, kind }, business) => {
	if (record.__typename === "SpokenWords" && kind === "created") speakToPhone(business, record);
};

/** The longest text that can be revised, in characters. */
const MAX_REVISED_LENGTH = 2000;

/** How the assistant revises a text, by the operation that the app sends. */
const revisions: Record<string, (text: string) => string> = {
	CHEERFUL: (text) => `${text.replace(/[.!]*$/, "")}! Have a great day!`,
	CASUAL: (text) => `Hey! ${text}`,
	PROFESSIONAL: (text) => `Dear client,\n\n${text}\n\nKind regards`,
	SHORTEN: (text) => text.split(/(?<=[.!?])\s/)[0] ?? text,
};

export const query: Domain["query"] = {
	aiAssistantUnifiedConversationHistory: ({ intent }, context) => conversationFor(intent, context),
};

export const subscription: Domain["subscription"] = {
	aiAssistantMessages: (message, { conversationId }) =>
		message.conversationId === conversationId ? message : null,
	aiAssistant: (progress, { sessionId }) => (progress.sessionId === sessionId ? progress : null),
};

export const greeting: Domain["greeting"] = {
	aiAssistantMessages: ({ conversationId }) => ({
		conversationId,
		content: { __typename: "AiAssistantLoadResponse", accountIncluded: false, errors: [] },
	}),
};

export const mutation: Domain["mutation"] = {
	aiAssistantPrompt: ({ conversationId, ...question }, context) => {
		const [conversation] = context.db.where(
			"AssistantConversation",
			"conversationId",
			conversationId,
		);
		if (!conversation) throw new UserError("conversationId", "This conversation is gone");
		void answerPrompt(conversation, question, context);
	},
	aiAssistantClientConversationStore: storeSpokenMessages,
	aiAssistantDelegate: runAgentTask,
	aiAssistantFeedbackCreate: ({ requestId, input }, { db }) => {
		db.create("AssistantFeedback", { requestId, ...input });
	},
	aiAssistantContextHandOff: () => undefined,
	aiAssistantSupportEscalationInteractionUpdate: () => undefined,
	intercomConversationCreate: ({ input }, { db, me }) => ({
		conversationId: db.create("SupportConversation", { ...input, userId: me.id }).id,
	}),
	aiAssistantTextRevise: ({ input }) => {
		const { operation, submission } = input;
		const exchange = { __typename: "AiAssistantTextReviseExchange", ...input };
		if (submission.length > MAX_REVISED_LENGTH) {
			const errors = ["The text is too long. Try creating a new conversation."];
			return { message: { content: { ...exchange, errors, revision: null } } };
		}
		const revision = revisions[operation]?.(submission).replaceAll("&", "&amp;");
		return { message: { content: { ...exchange, errors: [], revision } } };
	},
};
