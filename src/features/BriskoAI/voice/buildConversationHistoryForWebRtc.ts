import type { HistoryMessage } from "../layer/useConversationHistory";
import type { RealtimeMessage } from "./events";

/** The longest history for a new conversation, in characters. It leaves room for what will be said. */
const LONGEST_HISTORY = 32_000;

/** One turn of the conversation, in the voice service's format. */
interface Turn {
	items: object[];
	length: number;
}

/** Question and answer share their turn's id, so a letter tells them apart. An id has at most 32 characters. */
const idOf = (kind: string, uuid: string) => `${kind}${uuid.slice(0, 24)}`;

const said = (kind: string, uuid: string, role: "user" | "assistant", text: string): Turn => ({
	items: [
		{
			id: idOf(kind, uuid),
			type: "message",
			role,
			content: [{ type: role === "assistant" ? "text" : "input_text", text }],
		},
	],
	length: text.length,
});

type Result = Extract<
	HistoryMessage,
	{ __typename: "AiAssistantUnifiedConversationToolCallResponse" }
>;

function turnOf(message: HistoryMessage, results: Map<string, Result>): Turn | undefined {
	switch (message.__typename) {
		case "AiAssistantUnifiedConversationRequest":
			return message.text ? said("q", message.requestId, "user", message.text) : undefined;
		case "AiAssistantUnifiedConversationResponse":
			return message.text ? said("a", message.responseId, "assistant", message.text) : undefined;
		case "AiAssistantUnifiedConversationToolCallRequest": {
			// A call without its result would make the model wait for one.
			const result = results.get(message.callId);
			if (!result) return undefined;
			const { name, arguments: given, callId } = message;
			const { output, toolCallResponseId } = result;
			return {
				items: [
					{
						id: idOf("c", message.toolCallRequestId),
						type: "function_call",
						name,
						arguments: given,
						call_id: callId,
					},
					{
						id: idOf("r", toolCallResponseId),
						type: "function_call_output",
						call_id: callId,
						output,
					},
				],
				length: given.length + output.length,
			};
		}
		default:
			return undefined;
	}
}

const isSpoken = (message: HistoryMessage) => "source" in message && message.source === "VOICE";

/** Converts the newest turns of a stored conversation for a new connection. */
export function buildConversationHistoryForWebRtc(messages: readonly HistoryMessage[]) {
	const results = new Map(
		messages.flatMap((message): [string, Result][] =>
			message.__typename === "AiAssistantUnifiedConversationToolCallResponse"
				? [[message.callId, message]]
				: [],
		),
	);
	const timeOf = (message: HistoryMessage) => ("createdAt" in message ? message.createdAt : "");
	const newestFirst = [...messages].sort((a, b) => (timeOf(a) < timeOf(b) ? 1 : -1));
	const chosen: Turn[] = [];
	let left = LONGEST_HISTORY;
	for (const message of newestFirst) {
		const turn = turnOf(message, results);
		if (!turn) continue;
		left -= turn.length;
		if (left < 0) break;
		chosen.unshift(turn);
	}
	const history: RealtimeMessage[] = chosen
		.flatMap(({ items }) => items)
		.map((item) => ({ type: "conversation.item.create", item }));
	return { history, hasVoiceEntries: messages.some(isSpoken) };
}
