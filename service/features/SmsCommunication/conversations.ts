import type { Records } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { clientNameOf, phoneNumberSpellings } from "../Client/domain";
import { fileUrl } from "../Upload/files";
import { formattedPhoneNumber, normalisedPhoneNumber } from "./phoneNumbers";

/** The client with this number, or with a contact who has it. */
export function clientOfConversation(conversation: Row, db: Records): Row | undefined {
	const hasNumber = ({ phones }: Row) =>
		phones?.some(
			({ normalizedPhoneNumber }: Fields) =>
				normalizedPhoneNumber === conversation.externalPhoneNumber,
		);
	return (
		db.get(conversation.clientId) ??
		db.all("Client").find(hasNumber) ??
		db.get(db.all("ClientContact").find(hasNumber)?.clientId)
	);
}

/** With whom the business writes: a client, or just a number. */
export function partnerOf(conversation: Row, db: Records) {
	const client = clientOfConversation(conversation, db);
	const raw: string = conversation.externalPhoneNumber;
	return {
		id: client?.id ?? null,
		name: client ? clientNameOf(client) : null,
		phoneNumber: { raw, friendly: formattedPhoneNumber(raw, db) },
	};
}

/** Newest first. */
export const messagesOf = ({ id }: Row, db: Records): Row[] =>
	db
		.where("TextMessage", "conversationId", id)
		.toSorted((one, other) => other.timestamp.localeCompare(one.timestamp));

/** A page of messages. The cursor is a message's id, so that new messages don't shift the pages. */
export function pageOfMessages(messages: Row[], { first = messages.length, after }: Fields) {
	const start = after ? messages.findIndex(({ id }) => id === after) + 1 : 0;
	const nodes = messages.slice(start, start + first);
	return {
		nodes,
		edges: nodes.map((node) => ({ node, cursor: node.id })),
		pageInfo: {
			hasNextPage: start + nodes.length < messages.length,
			hasPreviousPage: start > 0,
			startCursor: nodes[0]?.id ?? null,
			endCursor: nodes.at(-1)?.id ?? null,
		},
	};
}

/** What a conversation is found by: the client, the number as it may be typed, and the messages. */
export function searchTextOfConversation(conversation: Row, db: Records): string {
	const { name, phoneNumber } = partnerOf(conversation, db);
	const { raw, friendly } = phoneNumber;
	const numbers = phoneNumberSpellings({ friendly, normalizedPhoneNumber: raw });
	const contents = messagesOf(conversation, db).map(({ content }) => content);
	return [name, ...numbers, ...contents].join(" ");
}

export const conversationsWithNumber = (phoneNumber: string, db: Records): Row[] =>
	db.where("Conversation", "externalPhoneNumber", normalisedPhoneNumber(phoneNumber, db));

/** The number's conversation, which is created if there is none. */
export const conversationWith = (db: Records, phoneNumber: string): Row =>
	conversationsWithNumber(phoneNumber, db)[0] ??
	db.create("Conversation", {
		externalPhoneNumber: normalisedPhoneNumber(phoneNumber, db),
		readFlag: true,
	});

/** The latest message first. Conversations without messages come last. */
export const sortConversations = (conversations: readonly Row[]): Row[] =>
	conversations.toSorted((one, other) =>
		(other.updatedTimestamp ?? "").localeCompare(one.updatedTimestamp ?? ""),
	);

/** The files that were sent with a message. */
export const filesOfMessage = ({ files = [] }: Row, context: Context): Fields[] =>
	files.map((key: string) => {
		const file = context.business.files.get(key);
		const url = fileUrl(key, context);
		return { key, url, contentType: file?.type ?? "", fileSize: file?.bytes.length ?? 0 };
	});
