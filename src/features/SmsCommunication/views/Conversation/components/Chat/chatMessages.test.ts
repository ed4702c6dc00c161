import type { InterimMessage } from "../../../../hooks/useSendText";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";
import { getFormattedMessageData } from "./chatMessages";

const client = { id: "1", clientName: "Harriet" };
const maya = { id: "2", name: { first: "Maya", full: "Maya Okafor" } };

/** A message at this time of the phone's own day; `from` is its author. */
const message = (content: string, time: string, from?: object, more: object = {}) => {
	const isInbound = from === client;
	return {
		id: content,
		content,
		timestamp: new Date(`2026-05-${time}`).toISOString(),
		direction: isInbound ? "INBOUND" : "OUTBOUND",
		status: "SUCCESS",
		clientGeneratedId: null,
		internalContactObject: isInbound ? null : (from ?? null),
		externalContactObject: isInbound ? from : null,
		linkableWorkObject: null,
		images: [],
		files: { nodes: [] },
		...more,
	} as unknown as ServiceMessage;
};

const drawn = (...newestFirst: ServiceMessage[]) =>
	getFormattedMessageData(newestFirst, []).map(
		({ text, senderName, showSPSenderName, showTimestamp }) =>
			`${showSPSenderName ? `${senderName}: ` : ""}${text}${showTimestamp ? " (time)" : ""}`,
	);

test.each([
	[
		"four minutes are one block",
		[message("b", "14T10:04", maya), message("a", "14T10:00", maya)],
		["Maya Okafor: a", "b (time)"],
	],
	[
		"five are two",
		[message("b", "14T10:05", maya), message("a", "14T10:00", maya)],
		["Maya Okafor: a (time)", "Maya Okafor: b (time)"],
	],
	[
		"no block reaches over midnight",
		[message("b", "15T00:03", maya), message("a", "14T23:59", maya)],
		["Maya Okafor: a (time)", "Maya Okafor: b (time)"],
	],
	[
		"another sender is named, the business where nobody is known",
		[message("b", "14T10:01"), message("a", "14T10:00", client)],
		["Harriet: a", "Brisko: b (time)"],
	],
])("%s", (_, messages, expected) => expect(drawn(...messages)).toEqual(expected));

test("a text keeps its place when the service's copy replaces it, and unchanged texts aren't re-rendered", () => {
	const underWay: InterimMessage = {
		_id: "uuid",
		text: "On our way",
		createdAt: +new Date("2026-05-14T10:02"),
		senderName: "Maya Okafor",
		pictures: ["file:///gate.jpg"],
		state: "sending",
	};
	const earlier = message("When?", "14T09:00", client);
	const [before, sending] = getFormattedMessageData([earlier], [underWay]);
	expect(sending).toMatchObject({ isSending: true, image: "file:///gate.jpg" });
	const copy = message("On our way", "14T10:02", maya, { clientGeneratedId: "uuid" });
	const [after, sent] = getFormattedMessageData([copy, earlier], []);
	expect(after).toBe(before);
	expect(sent).toMatchObject({ key: sending?.key, isSending: false });
});
