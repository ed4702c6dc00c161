import { AiAssistantUnifiedConversationSource } from "@/graphql/enums";
import { MessageType } from "../constants";
import { addReferencesToResponse } from "./addReferencesToResponse";
import type { AiAssistantMessageDataFragment } from "./useChatSubscription.generated";

type Content = NonNullable<AiAssistantMessageDataFragment["content"]>;
type Answer = Extract<Content, { __typename: "AiAssistantPromptResponse" }>;

export type Visual = Answer["visuals"][number];
export type Explanation = NonNullable<Answer["explanation"]>;

export interface Followup {
	displayText: string;
	prompt: string;
	metadata?: string | null;
}
export interface Action {
	intent: string;
	metadata?: string | null;
	followups: readonly Followup[];
}

/** One message of the text chat. It is immutable: a change creates a new object. */
export interface ChatMessage {
	/** Consists of the message's kind and its request id. */
	_id: string;
	requestId: string;
	type: MessageType;
	/** Markdown, if the message is an answer. */
	text: string;
	source: AiAssistantUnifiedConversationSource;
	followups?: readonly Followup[];
	actions?: readonly Action[];
	explanation?: Explanation | null;
	footnotes?: readonly string[];
	visuals?: readonly Visual[];
	/** Sent with a question that asks for a human. */
	supportEscalationPrompt?: string;
	/** Sent by this phone, but not yet confirmed by the service. */
	isUnconfirmed?: boolean;
	/** Why it couldn't be sent. */
	error?: string;
}

interface MessageOrigin {
	requestId: string;
	source?: AiAssistantUnifiedConversationSource;
}

const { TEXT } = AiAssistantUnifiedConversationSource;

export const buildQuestion = (
	text: string,
	{ requestId, source = TEXT }: MessageOrigin,
): ChatMessage => ({
	_id: `question ${requestId}`,
	requestId,
	type: MessageType.REQUEST,
	text,
	source,
});

interface AnswerContent {
	text?: string | null;
	errors: readonly string[];
	referencedObjects: Answer["referencedObjects"];
	followups: readonly Followup[];
	actions: readonly Action[];
	footnotes: readonly string[];
	visuals: readonly Visual[];
	explanation?: Explanation | null;
}

/** Returns undefined for an empty answer. */
export function buildAnswer(
	{ text, errors, referencedObjects, followups, ...rest }: AnswerContent,
	{ requestId, source = TEXT }: MessageOrigin,
): ChatMessage | undefined {
	const commonFields = { _id: `answer ${requestId}`, requestId, source, ...rest };
	if (errors.length)
		return {
			...commonFields,
			type: MessageType.ERROR,
			text: errors.join(" "),
			footnotes: [],
			visuals: [],
		};
	if (!text) return undefined;
	return {
		...commonFields,
		type: MessageType.RESPONSE,
		text: addReferencesToResponse(text, referencedObjects),
		followups,
	};
}

/** Converts a message of the subscription for the chat; undefined if the chat doesn't show it. */
export function buildConversationListItem({
	requestId,
	content,
}: AiAssistantMessageDataFragment): ChatMessage | undefined {
	if (!requestId) return undefined;
	switch (content?.__typename) {
		case "AiAssistantPromptRequest":
			return content.prompt ? buildQuestion(content.prompt, { requestId }) : undefined;
		case "AiAssistantPartialResponse":
			if (!content.response) return undefined;
			return {
				_id: `answer ${requestId}`,
				requestId,
				type: MessageType.PARTIAL_RESPONSE,
				text: content.response,
				source: TEXT,
			};
		case "AiAssistantPromptResponse":
			return buildAnswer({ ...content, text: content.response }, { requestId });
		default:
			return undefined;
	}
}
