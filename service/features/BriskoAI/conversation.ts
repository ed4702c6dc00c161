import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { MutationArguments } from "../../core/arguments.generated";
import type { Context, Fields, Row } from "../../core/types";
import { answerTo } from "./answers";

/** An answer arrives in this many pieces, with an interval between them. */
const PIECE_COUNT = 20;
const PIECE_INTERVAL_MS = 50;

const MINUTE_MS = 60_000;

/** A thousand messages, the last one an hour ago. */
function longHistory(now: Date): Fields[] {
	const questionNumbers = Array.from({ length: 500 }, (_, index) => index + 1);
	return questionNumbers.flatMap((number) => {
		const askedAt = +now - (561 - number) * MINUTE_MS;
		const sharedFields = {
			requestUuid: randomUUID(),
			source: number % 50 === 8 ? "VOICE" : "TEXT",
		};
		const visitCount = 20 + ((number - 1) % 9);
		const details = number % 4 === 1 ? "\n\n- Two were late.\n- One was moved." : "";
		return [
			{
				...sharedFields,
				__typename: "AiAssistantUnifiedConversationRequest",
				createdAt: new Date(askedAt).toISOString(),
				text: `How did week ${number} go?`,
			},
			{
				...sharedFields,
				__typename: "AiAssistantUnifiedConversationResponse",
				createdAt: new Date(askedAt + 5000).toISOString(),
				text: `In **week ${number}** you completed ${visitCount} visits.${details}`,
			},
		];
	});
}

/** A user has one conversation of each kind, which is created at the first request. Tom has talked a lot. */
export function conversationFor(intent: string, { db, me, now }: Context): Row {
	const name = `${me.id} ${intent}`;
	const [existingConversation] = db.where("AssistantConversation", "name", name);
	if (existingConversation) return existingConversation;
	const hasLongHistory = me.name.first === "Tom" && intent === "BUSINESS_COACHING";
	return db.create("AssistantConversation", {
		name,
		conversationId: randomUUID(),
		messages: hasLongHistory ? longHistory(now) : [],
	});
}

/**
 * Publishes the question, then the answer in growing pieces, and finally the whole answer. A fault for
 * `assistant piece 3` drops or delays that piece. Piece 0 is the question, piece 20 the whole answer.
 */
export async function answerPrompt(
	conversation: Row,
	{ requestId, input }: Omit<MutationArguments["aiAssistantPrompt"], "conversationId">,
	context: Context,
): Promise<void> {
	const { business } = context;
	const { conversationId, messages } = conversation;
	// After a lost response, the app sends the same question again.
	if (messages.some((message: Fields) => message.requestUuid === requestId)) return;
	const publishPiece = async (piece: number, content: Fields) => {
		const fault = business.takeFault(`assistant piece ${piece}`);
		if (fault?.kind === "delay") await wait(fault.ms ?? 1000, undefined, { ref: false });
		else if (fault) return;
		const createdAt = business.now().toISOString();
		business.publish("aiAssistantMessages", { conversationId, requestId, createdAt, content });
	};
	const storeMessage = (kind: "Request" | "Response", content: Fields) =>
		messages.push({
			__typename: `AiAssistantUnifiedConversation${kind}`,
			requestUuid: requestId,
			createdAt: business.now().toISOString(),
			source: "TEXT",
			...content,
		});

	storeMessage("Request", { text: input.prompt });
	await publishPiece(0, { __typename: "AiAssistantPromptRequest", prompt: input.prompt });
	const answer = answerTo(input.prompt, context);
	if (!answer) return;
	const text = answer.response ?? "";
	for (let piece = 1; piece < PIECE_COUNT; piece++) {
		await wait(PIECE_INTERVAL_MS, undefined, { ref: false });
		const response = text.slice(0, Math.ceil((text.length * piece) / PIECE_COUNT));
		if (response) await publishPiece(piece, { __typename: "AiAssistantPartialResponse", response });
	}
	storeMessage("Response", { ...answer, text: answer.response });
	await publishPiece(PIECE_COUNT, { __typename: "AiAssistantPromptResponse", ...answer });
}
