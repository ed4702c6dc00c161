import { MessageType } from "../constants";
import { addReferencesToResponse } from "./addReferencesToResponse";
import { buildQuestion, type ChatMessage } from "./chatMessage";
import {
	type Conversation,
	type ConversationEvent,
	getAwaitedRequestId,
	reduceConversation,
} from "./conversation";

const question = (requestId: string) => buildQuestion(`Q${requestId}`, { requestId });
const answer = (requestId: string, text: string, type: MessageType): ChatMessage => ({
	_id: `answer ${requestId}`,
	requestId,
	text,
	type,
	source: "TEXT",
});
const partialAnswer = (id: string, text: string) => answer(id, text, MessageType.PARTIAL_RESPONSE);
const wholeAnswer = (id: string, text: string) => answer(id, text, MessageType.RESPONSE);

const received = (message: ChatMessage): ConversationEvent => ({
	type: "messageReceived",
	message,
});
const questionSent = (id: string): ConversationEvent => ({
	type: "questionSent",
	question: { ...question(id), isUnconfirmed: true },
});
const sendingFailed = (requestId: string): ConversationEvent => ({
	type: "sendingFailed",
	requestId,
	error: "no answer",
});

function applyEvents(events: ConversationEvent[], items: ChatMessage[] = []) {
	const conversation = events.reduce<Conversation>(reduceConversation, {
		items,
		sessionRequestIds: new Set(),
	});
	const texts = conversation.items.map(({ text, error }) => (error ? `${text}: ${error}` : text));
	return { texts, awaited: getAwaitedRequestId(conversation) };
}

test.each<[string, ConversationEvent[], ChatMessage[], string[], string | undefined]>([
	[
		"an answer grows, whatever comes late or twice",
		[
			questionSent("1"),
			received(question("1")),
			received(partialAnswer("1", "aaa")),
			received(partialAnswer("1", "a")),
		],
		[],
		["Q1", "aaa"],
		"1",
	],
	[
		"the whole answer isn't cut by a late piece",
		[questionSent("1"), received(wholeAnswer("1", "aa")), received(partialAnswer("1", "aaaa"))],
		[],
		["Q1", "aa"],
		undefined,
	],
	[
		"a question that can't be sent stays",
		[questionSent("1"), sendingFailed("1")],
		[],
		["Q1: no answer"],
		undefined,
	],
	[
		"it goes out again last, and once",
		[
			questionSent("1"),
			sendingFailed("1"),
			questionSent("2"),
			received(wholeAnswer("2", "b")),
			questionSent("1"),
		],
		[],
		["Q2", "b", "Q1"],
		"1",
	],
	[
		"only the answer to the sending got lost: before the question came back",
		[
			questionSent("1"),
			sendingFailed("1"),
			received(question("1")),
			received(wholeAnswer("1", "a")),
		],
		[],
		["Q1", "a"],
		undefined,
	],
	[
		"or after it",
		[questionSent("1"), received(question("1")), sendingFailed("1")],
		[],
		["Q1"],
		"1",
	],
	[
		"what was missed is fetched, and an unsent question outlasts it",
		[
			questionSent("1"),
			received(question("1")),
			received(partialAnswer("1", "a")),
			{ type: "historyFetched", history: [question("0"), question("1"), wholeAnswer("1", "aaa")] },
			questionSent("2"),
			sendingFailed("2"),
			{ type: "historyFetched", history: [question("0"), question("1"), wholeAnswer("1", "aaa")] },
		],
		[question("0")],
		["Q0", "Q1", "aaa", "Q2: no answer"],
		undefined,
	],
	[
		"what nobody answered before the chat was opened is past",
		[],
		[question("0")],
		["Q0"],
		undefined,
	],
	[
		"a silent service blocks no further question, not even after the next fetch",
		[
			questionSent("1"),
			received(question("1")),
			{ type: "answerTimedOut", requestId: "1", error: "silence" },
			{ type: "historyFetched", history: [question("1")] },
		],
		[],
		["Q1"],
		undefined,
	],
])("%s", (_, events, before, texts, awaited) => {
	expect(applyEvents(events, before)).toEqual({ texts, awaited });
});

test("parts of an answer that only the subscription delivers survive a fetch of the history", () => {
	const explanation = { body: "Your visits today", boilerplate: "Ask again in other words." };
	const success = { displayText: "Chat with Success", prompt: "success" };
	const action = { intent: "TRANSFER_TO_SUPPORT", followups: [success] };
	const routed = { ...action, followups: [{ ...success, metadata: "SUCCESS" }] };
	const completeAnswer = { ...wholeAnswer("1", "a"), explanation, actions: [routed] };
	const { items } = reduceConversation(
		{ items: [question("1"), completeAnswer], sessionRequestIds: new Set(["1"]) },
		{
			type: "historyFetched",
			history: [question("1"), { ...wholeAnswer("1", "a"), actions: [action] }],
		},
	);
	expect(items).toEqual([question("1"), completeAnswer]);
});

const invoice = (number: string) => ({
	type: "Invoice",
	encodedId: `i${number}`,
	textRepresentation: `Invoice #${number}`,
});
const client = (name: string) => ({
	type: "Client",
	encodedId: name[0] ?? "",
	textRepresentation: name,
});

test.each([
	[
		"Invoice #123 is late, Invoice #12 is paid",
		[invoice("12"), invoice("123")],
		"[Invoice #123](briskoObject:Invoice:i123) is late, [Invoice #12](briskoObject:Invoice:i12) is paid",
	],
	[
		"Quote for Ann Lee: ask Joann Lee or Ann Lee",
		[client("Ann Lee"), { ...client("Quote for Ann Lee"), type: "Quote" }],
		"[Quote for Ann Lee](briskoObject:Quote:Q): ask Joann Lee or [Ann Lee](briskoObject:Client:A)",
	],
	["See [Ann](https://a.example)", [client("Ann")], "See [Ann](https://a.example)"],
	[
		"Lawn (back) costs $5.00",
		[client("Lawn (back)")],
		"[Lawn (back)](briskoObject:Client:L) costs $5.00",
	],
	["An expense", [{ ...client("expense"), type: "Expense" }], "An expense"],
])("in %j each record gets its own link", (text, objects, linked) => {
	expect(addReferencesToResponse(text, objects)).toBe(linked);
});
