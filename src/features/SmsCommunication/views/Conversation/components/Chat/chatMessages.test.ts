import type { InterimMessage } from "../../../../hooks/useInterimMessages";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";
import { getFormattedMessageData } from "./chatMessages";

const client = { id: "1", clientName: "Harriet" };
const maya = { id: "2", name: { first: "Maya", full: "Maya Okafor" } };

/** A message at this time of the phone's own day; `sender` is its author. */
const createMessage = (
	content: string,
	time: string,
	sender?: object,
	otherFields: object = {},
) => {
	const isInbound = sender === client;
	return {
		id: content,
		content,
		timestamp: new Date(`2026-05-${time}`).toISOString(),
		direction: isInbound ? "INBOUND" : "OUTBOUND",
		status: "SUCCESS",
		clientGeneratedId: null,
		internalContactObject: isInbound ? null : (sender ?? null),
		externalContactObject: isInbound ? sender : null,
		linkableWorkObject: null,
		images: [],
		files: { nodes: [] },
		...otherFields,
	} as unknown as ServiceMessage;
};

const getVisibleTexts = (...newestFirst: ServiceMessage[]) =>
	getFormattedMessageData(newestFirst, []).map(
		({ text, senderName, showSPSenderName, showTimestamp }) =>
			`${showSPSenderName ? `${senderName}: ` : ""}${text}${showTimestamp ? " (time)" : ""}`,
	);

test.each([
	[
		"four minutes are one block",
		[createMessage("b", "14T10:04", maya), createMessage("a", "14T10:00", maya)],
		["Maya Okafor: a", "b (time)"],
	],
	[
		"five are two",
		[createMessage("b", "14T10:05", maya), createMessage("a", "14T10:00", maya)],
		["Maya Okafor: a (time)", "Maya Okafor: b (time)"],
	],
	[
		"no block reaches over midnight",
		[createMessage("b", "15T00:03", maya), createMessage("a", "14T23:59", maya)],
		["Maya Okafor: a (time)", "Maya Okafor: b (time)"],
	],
	[
		"another sender is named, the business where nobody is known",
		[createMessage("b", "14T10:01"), createMessage("a", "14T10:00", client)],
		["Harriet: a", "Brisko: b (time)"],
	],
])("%s", (_, messages, expected) => expect(getVisibleTexts(...messages)).toEqual(expected));

test("a text keeps its place when the service's copy replaces it, and unchanged texts aren't re-rendered", () => {
	const interimMessage: InterimMessage = {
		_id: "uuid",
		text: "On our way",
		createdAt: +new Date("2026-05-14T10:02"),
		senderName: "Maya Okafor",
		pictures: ["file:///gate.jpg"],
		state: "sending",
	};
	const earlier = createMessage("When?", "14T09:00", client);
	const [before, sending] = getFormattedMessageData([earlier], [interimMessage]);
	expect(sending).toMatchObject({ state: "sending", image: "file:///gate.jpg" });
	const copy = createMessage("On our way", "14T10:02", maya, { clientGeneratedId: "uuid" });
	const [after, sent] = getFormattedMessageData([copy, earlier], []);
	expect(after).toBe(before);
	expect(sent).toMatchObject({ key: sending?.key, state: "sent" });
});
