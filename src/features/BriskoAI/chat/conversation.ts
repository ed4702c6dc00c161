import { MessageType } from "../constants";
import type { ChatMessage } from "./chatMessage";

/**
 * The state of the text chat: its messages, oldest first.
 *
 * - A message's id consists of its kind and request. So the partial answers and the whole one share one place, and
 *   fetched messages replace received ones.
 * - A question from this phone is added at the end when it is sent, and keeps its request id when it is resent.
 * - An answer stands below its question, however late it arrives.
 */
export interface Conversation {
	items: readonly ChatMessage[];
	/** The requests made or received since the chat opened. */
	sessionRequestIds: ReadonlySet<string>;
}

export type ConversationEvent =
	| { type: "historyFetched"; history: readonly ChatMessage[] }
	| { type: "messageReceived"; message: ChatMessage }
	/** `replacedRequestId`: the request of an unanswered question that this one replaces. */
	| { type: "questionSent"; question: ChatMessage; replacedRequestId?: string }
	| QuestionFailure;

interface QuestionFailure {
	type: "sendingFailed" | "answerTimedOut";
	requestId: string;
	error: string;
}

const isQuestion = ({ type }: ChatMessage) => type === MessageType.REQUEST;
const isPartialAnswer = ({ type }: ChatMessage) => type === MessageType.PARTIAL_RESPONSE;

const findQuestionIndex = (items: readonly ChatMessage[], requestId: string) =>
	items.findLastIndex((item) => isQuestion(item) && item.requestId === requestId);

const replaceItem = (items: readonly ChatMessage[], replacedIndex: number, newItem: ChatMessage) =>
	items.map((item, index) => (index === replacedIndex ? newItem : item));

/** Partial answers may arrive late and out of order. */
function isOutdated(incoming: ChatMessage, existing: ChatMessage): boolean {
	if (!isPartialAnswer(incoming)) return false;
	return !isPartialAnswer(existing) || incoming.text.length < existing.text.length;
}

/** Returns the same list if the message is outdated. */
function insertMessage(
	items: readonly ChatMessage[],
	message: ChatMessage,
): readonly ChatMessage[] {
	// Searches from the end, where the message nearly always is.
	const existingIndex = items.findLastIndex(({ _id }) => _id === message._id);
	const existing = items[existingIndex];
	if (existing)
		return isOutdated(message, existing) ? items : replaceItem(items, existingIndex, message);
	const questionIndex = isQuestion(message) ? -1 : findQuestionIndex(items, message.requestId);
	if (questionIndex === -1) return [...items, message];
	const answerIndex = questionIndex + 1;
	return [...items.slice(0, answerIndex), message, ...items.slice(answerIndex)];
}

/** An answer proves that its question has arrived, even if sending it seemed to fail. */
function confirmQuestion(items: readonly ChatMessage[], requestId: string) {
	const index = findQuestionIndex(items, requestId);
	const question = items[index];
	if (!question?.isUnconfirmed && !question?.error) return items;
	return replaceItem(items, index, { ...question, isUnconfirmed: false, error: undefined });
}

function mergeHistory(
	{ items, sessionRequestIds }: Conversation,
	fetchedHistory: readonly ChatMessage[],
): Conversation {
	const existingItems = new Map(items.map((item) => [item._id, item]));
	// Keeps the explanations and actions that only the subscription delivers: the history lacks them.
	const history = fetchedHistory.map((item) => {
		const { explanation, actions = item.actions } = existingItems.get(item._id) ?? item;
		return { ...item, explanation, actions };
	});
	const historyIds = new Set(history.map(({ _id }) => _id));
	const newerItems = items.filter(
		({ _id, requestId }) => sessionRequestIds.has(requestId) && !historyIds.has(_id),
	);
	return { items: newerItems.reduce(insertMessage, history), sessionRequestIds };
}

function receiveMessage(conversation: Conversation, message: ChatMessage): Conversation {
	const { items, sessionRequestIds } = conversation;
	const newItems = insertMessage(confirmQuestion(items, message.requestId), message);
	if (newItems === items && sessionRequestIds.has(message.requestId)) return conversation;
	return {
		items: newItems,
		sessionRequestIds: new Set([...sessionRequestIds, message.requestId]),
	};
}

function addQuestion(
	{ items, sessionRequestIds }: Conversation,
	question: ChatMessage,
	replacedRequestId: string | undefined,
): Conversation {
	const isOtherRequest = (requestId: string) =>
		requestId !== question.requestId && requestId !== replacedRequestId;
	const otherItems = items.filter(({ requestId }) => isOtherRequest(requestId));
	const otherRequestIds = [...sessionRequestIds].filter(isOtherRequest);
	return {
		items: [...otherItems, question],
		sessionRequestIds: new Set([...otherRequestIds, question.requestId]),
	};
}

function failQuestion(
	conversation: Conversation,
	{ type, requestId, error }: QuestionFailure,
): Conversation {
	const { items, sessionRequestIds } = conversation;
	const index = findQuestionIndex(items, requestId);
	const question = items[index];
	if (!question || getAwaitedRequestId(conversation) !== requestId) return conversation;
	// The question has arrived: only the response to sending it was lost.
	if (type === "sendingFailed" && !question.isUnconfirmed) return conversation;
	const newItems = replaceItem(items, index, { ...question, error });
	if (question.isUnconfirmed) return { items: newItems, sessionRequestIds };
	// The service has the question but doesn't answer: it must not block the next one.
	const otherRequestIds = [...sessionRequestIds].filter((otherId) => otherId !== requestId);
	return { items: newItems, sessionRequestIds: new Set(otherRequestIds) };
}

export function reduceConversation(
	conversation: Conversation,
	event: ConversationEvent,
): Conversation {
	switch (event.type) {
		case "historyFetched":
			return mergeHistory(conversation, event.history);
		case "messageReceived":
			return receiveMessage(conversation, event.message);
		case "questionSent":
			return addQuestion(conversation, event.question, event.replacedRequestId);
		case "sendingFailed":
		case "answerTimedOut":
			return failQuestion(conversation, event);
	}
}

/** The request whose answer is still awaited. Questions left unanswered before the chat opened don't count. */
export function getAwaitedRequestId({
	items,
	sessionRequestIds,
}: Conversation): string | undefined {
	const hasFailed = (requestId: string) =>
		items.some((item) => item.error && item.requestId === requestId);
	const lastMessage = items.findLast(
		({ requestId }) => sessionRequestIds.has(requestId) && !hasFailed(requestId),
	);
	if (!lastMessage || lastMessage.source === "VOICE") return undefined;
	const isUnfinished = isQuestion(lastMessage) || isPartialAnswer(lastMessage);
	return isUnfinished ? lastMessage.requestId : undefined;
}

/** The newest answer, if it is an error: only then can its question be asked again. */
export function findResendableError({ items }: Conversation): ChatMessage | undefined {
	const lastAnswer = items.findLast((item) => !isQuestion(item));
	return lastAnswer?.type === MessageType.ERROR ? lastAnswer : undefined;
}
