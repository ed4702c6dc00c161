import { MessageType } from "../constants";
import type { ChatMessage } from "./chatMessage";

/**
 * The state of the text chat: its messages, oldest first, and the requests made or received since it opened.
 *
 * - A message's id consists of its kind and request. So the pieces of an answer and the whole one share one
 *   place, and fetched messages replace received ones.
 * - A question from this phone is added at the end when it is sent, and keeps its request id when it is resent.
 * - An answer stands below its question, however late it arrives.
 */
export interface Conversation {
	items: readonly ChatMessage[];
	sessionRequestIds: ReadonlySet<string>;
}

export type ConversationEvent =
	| { type: "fetched"; history: readonly ChatMessage[] }
	| { type: "heard"; message: ChatMessage }
	/** `insteadOf`: the request of an unanswered question that this one replaces. */
	| { type: "asked"; question: ChatMessage; replacedRequestId?: string }
	| { type: "failed"; requestId: string; error: string }
	| { type: "unanswered"; requestId: string; error: string };

const isQuestion = ({ type }: ChatMessage) => type === MessageType.REQUEST;
const isPartialAnswer = ({ type }: ChatMessage) => type === MessageType.PARTIAL_RESPONSE;

/** Whether `shown` is newer than `next`: pieces of an answer may arrive late and out of order. */
const isOutdated = (next: ChatMessage, shown: ChatMessage) =>
	isPartialAnswer(next) && (!isPartialAnswer(shown) || next.text.length < shown.text.length);

const replaced = (items: readonly ChatMessage[], at: number, next: ChatMessage) =>
	items.map((item, index) => (index === at ? next : item));

function put(items: readonly ChatMessage[], next: ChatMessage): readonly ChatMessage[] {
	// Searches from the end, where the message nearly always is.
	const at = items.findLastIndex(({ _id }) => _id === next._id);
	const shown = items[at];
	if (shown) return isOutdated(next, shown) ? items : replaced(items, at, next);
	const asked = isQuestion(next)
		? -1
		: items.findLastIndex((item) => isQuestion(item) && item.requestId === next.requestId);
	return asked < 0
		? [...items, next]
		: [...items.slice(0, asked + 1), next, ...items.slice(asked + 1)];
}

/** An answer proves that its question has arrived, even if sending it seemed to fail. */
const arrived = (items: readonly ChatMessage[], requestId: string) => {
	const at = items.findLastIndex((item) => isQuestion(item) && item.requestId === requestId);
	const question = items[at];
	return question?.isUnconfirmed || question?.error
		? replaced(items, at, { ...question, isUnconfirmed: false, error: undefined })
		: items;
};

export function reduceConversation(now: Conversation, event: ConversationEvent): Conversation {
	const { items, sessionRequestIds } = now;
	switch (event.type) {
		case "fetched": {
			// Keeps the explanations and actions that only the subscription delivers: the history lacks them.
			const shown = new Map(items.map((item) => [item._id, item]));
			const history = event.history.map((item) => {
				const { explanation, actions = item.actions } = shown.get(item._id) ?? item;
				return { ...item, explanation, actions };
			});
			const known = new Set(history.map(({ _id }) => _id));
			const others = items.filter(
				({ _id, requestId }) => sessionRequestIds.has(requestId) && !known.has(_id),
			);
			return { items: others.reduce(put, history), sessionRequestIds };
		}
		case "heard": {
			const { message } = event;
			const next = put(arrived(items, message.requestId), message);
			if (next === items && sessionRequestIds.has(message.requestId)) return now;
			return { items: next, sessionRequestIds: new Set([...sessionRequestIds, message.requestId]) };
		}
		case "asked": {
			const { question, replacedRequestId } = event;
			const isOther = (requestId: string) =>
				requestId !== question.requestId && requestId !== replacedRequestId;
			return {
				items: [...items.filter(({ requestId }) => isOther(requestId)), question],
				sessionRequestIds: new Set([...[...sessionRequestIds].filter(isOther), question.requestId]),
			};
		}
		case "failed":
		case "unanswered": {
			const at = items.findLastIndex((i) => isQuestion(i) && i.requestId === event.requestId);
			const question = items[at];
			// The question has arrived: only the response to sending it was lost.
			const hasArrived = event.type === "failed" && !question?.isUnconfirmed;
			if (!question || hasArrived || getAwaitedRequestId(now) !== event.requestId) return now;
			const next = replaced(items, at, { ...question, error: event.error });
			// The service has the question but doesn't answer: it must not block the next one.
			const isPast = !question.isUnconfirmed;
			const others = new Set(
				[...sessionRequestIds].filter((requestId) => requestId !== event.requestId),
			);
			return { items: next, sessionRequestIds: isPast ? others : sessionRequestIds };
		}
	}
}

/** The request whose answer is still awaited. Questions left unanswered before the chat opened don't count. */
export function getAwaitedRequestId({
	items,
	sessionRequestIds,
}: Conversation): string | undefined {
	const isOpen = ({ requestId }: ChatMessage) =>
		sessionRequestIds.has(requestId) &&
		!items.some((item) => item.error && item.requestId === requestId);
	const last = items.findLast(isOpen);
	if (!last || last.source === "VOICE") return undefined;
	return isQuestion(last) || isPartialAnswer(last) ? last.requestId : undefined;
}

/** The newest answer, if it is an error: only then can its question be asked again. */
export function findResendableError({ items }: Conversation): ChatMessage | undefined {
	const last = items.findLast(({ type }) => type !== MessageType.REQUEST);
	return last?.type === MessageType.ERROR ? last : undefined;
}
