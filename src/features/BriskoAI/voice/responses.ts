import type { RealtimeMessage } from "./events";

interface ResponseBody {
	conversation?: string;
	instructions?: string;
	tool_choice?: string;
	modalities?: string[];
	input?: object[];
}

export interface ResponseRequest extends RealtimeMessage {
	type: "response.create";
	response?: ResponseBody;
}

/** Makes the model continue with a tool's result. */
export const CREATE_RESPONSE_MESSAGE: ResponseRequest = { type: "response.create" };

/** These instructions replace the conversation's own for one response: it says the greeting in the user's language. */
export const buildInitialMessage = (greeting: string): ResponseRequest => ({
	type: "response.create",
	response: {
		input: [],
		instructions: `Your voice and personality should be warm, with a lively and playful tone. Talk quickly. Say exactly the following - '${greeting}'`,
	},
});

export const buildUserPromptResponse = (text: string): ResponseRequest => ({
	type: "response.create",
	response: {
		modalities: ["text", "audio"],
		tool_choice: "none",
		input: [{ type: "message", role: "user", content: [{ type: "input_text", text }] }],
	},
});

export const buildDelegatePlanProgressResponse = (steps: readonly string[]): ResponseRequest =>
	buildUserPromptResponse(
		[
			"The in-progress delegate tool call has provided the following plan:",
			"",
			`${steps.map((step, index) => `${index + 1}. ${step}`).join("\n")}.`,
			"",
			"Briefly, but IMMEDIATELY, announce this plan to the user.",
		].join("\n"),
	);

interface ConversationItem {
	role: "user" | "assistant" | "system";
	text: string;
	uuidGenerator: () => string;
}

/** An item's id has at most 32 characters, and a UUID has more. */
export const toItemId = (uuid: string): string => uuid.slice(0, 24);

/** Adds a text to the conversation that nobody has spoken. */
export const conversationItemCreate = ({
	role,
	text,
	uuidGenerator,
}: ConversationItem): RealtimeMessage => ({
	type: "conversation.item.create",
	item: {
		role,
		type: "message",
		id: toItemId(uuidGenerator()),
		content: [{ type: role === "assistant" ? "text" : "input_text", text }],
	},
});

const mergeArrays = <Item>(queued: Item[] = [], incoming: Item[] = []): Item[] | undefined => {
	const merged = [...new Set([...queued, ...incoming])];
	return merged.length ? merged : undefined;
};

/** One response that does what both asked for. */
export function mergeRequests(
	queued: ResponseRequest | null,
	incoming: ResponseRequest,
): ResponseRequest {
	if (!queued?.response) return incoming;
	if (!incoming.response) return queued;
	const queuedResponse = queued.response;
	const incomingResponse = incoming.response;
	const merged = {
		conversation: queuedResponse.conversation || incomingResponse.conversation,
		instructions: queuedResponse.instructions || incomingResponse.instructions,
		tool_choice: queuedResponse.tool_choice || incomingResponse.tool_choice,
		modalities: mergeArrays(queuedResponse.modalities, incomingResponse.modalities),
		input: mergeArrays(queuedResponse.input, incomingResponse.input),
	};
	const definedFields = Object.entries(merged).filter(([, value]) => value !== undefined);
	return { type: "response.create", response: Object.fromEntries(definedFields) };
}
