import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Context, Fields, Row } from "../../core/types";
import { answerTo } from "./answers";

const PIECES = 20;
const PAUSE = 50;
/** A user with a long conversation. */
const TALKER = "Tom";

const minute = 60_000;

/** A thousand messages, the last one an hour ago. */
function oldMessages(now: Date): Fields[] {
	return Array.from({ length: 500 }, (_, at) => {
		const asked = +now - (560 - at) * minute;
		const requestUuid = randomUUID();
		const shared = { requestUuid, source: at % 50 === 7 ? "VOICE" : "TEXT" };
		return [
			{
				...shared,
				__typename: "AiAssistantUnifiedConversationRequest",
				createdAt: new Date(asked).toISOString(),
				text: `How did week ${at + 1} go?`,
			},
			{
				...shared,
				__typename: "AiAssistantUnifiedConversationResponse",
				createdAt: new Date(asked + 5000).toISOString(),
				text: `In **week ${at + 1}** you completed ${20 + (at % 9)} visits.${at % 4 ? "" : "\n\n- Two were late.\n- One was moved."}`,
			},
		];
	}).flat();
}

/** A user has one conversation of each kind, which is created at the first request. */
export function conversationFor(intent: string, { db, me, now }: Context): Row {
	const name = `${me.id} ${intent}`;
	const known = db.where("AssistantConversation", "name", name)[0];
	const isLong = me.name.first === TALKER && intent === "BUSINESS_COACHING";
	return (
		known ??
		db.create("AssistantConversation", {
			name,
			conversationId: randomUUID(),
			messages: isLong ? oldMessages(now) : [],
		})
	);
}

/**
 * Publishes the question, then the answer in growing pieces, and finally the whole answer. A fault for
 * `assistant piece 3` drops or delays that piece. Piece 0 is the question, piece 20 the whole answer.
 */
export async function answerPrompt(
	conversation: Row,
	{ requestId, input }: Fields,
	context: Context,
): Promise<void> {
	const { business } = context;
	const { conversationId, messages } = conversation;
	// A retry after a lost response.
	if (messages.some((message: Fields) => message.requestUuid === requestId)) return;
	const tell = async (piece: number, content: Fields) => {
		const fault = business.takeFault(`assistant piece ${piece}`);
		if (fault?.kind === "delay") await wait(fault.ms ?? 1000, undefined, { ref: false });
		else if (fault) return;
		const createdAt = business.now().toISOString();
		business.publish("aiAssistantMessages", { conversationId, requestId, createdAt, content });
	};
	const keep = (kind: string, content: Fields) =>
		messages.push({
			__typename: `AiAssistantUnifiedConversation${kind}`,
			requestUuid: requestId,
			createdAt: business.now().toISOString(),
			source: "TEXT",
			...content,
		});

	keep("Request", { text: input.prompt });
	await tell(0, { __typename: "AiAssistantPromptRequest", prompt: input.prompt });
	const answer = answerTo(input.prompt, context);
	if (!answer) return;
	const text = answer.response ?? "";
	for (let piece = 1; piece < PIECES; piece++) {
		await wait(PAUSE, undefined, { ref: false });
		const response = text.slice(0, Math.ceil((text.length * piece) / PIECES));
		if (response) await tell(piece, { __typename: "AiAssistantPartialResponse", response });
	}
	keep("Response", { ...answer, text: answer.response });
	await tell(PIECES, { __typename: "AiAssistantPromptResponse", ...answer });
}
