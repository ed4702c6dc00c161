import { gql } from "@apollo/client";
import { createInMemoryCache } from ".";

const CHAT = gql`
	query Chat($after: String) {
		conversation(id: "7") {
			id
			messages(first: 3, after: $after) {
				edges { node { id content images { large { url } } } }
				pageInfo { endCursor }
			}
		}
	}
`;
const ROW = gql`
	query Row {
		conversation(id: "7") { id messages(first: 1) { nodes { id images { thumbnail { url } } } } }
	}
`;
const message = (id: number, size = "large") => ({
	__typename: "TextMessage",
	id: `${id}`,
	content: `Text ${id}`,
	images: [
		{ __typename: "MessageImage", [size]: { __typename: "ImageVariant", url: `${size} ${id}` } },
	],
});
const conversation = (messages: object) => ({
	conversation: { __typename: "Conversation", id: "7", messages },
});
const page = (...ids: number[]) =>
	conversation({
		__typename: "MessageConnection",
		edges: ids.map((id) => ({ __typename: "MessageEdge", node: message(id) })),
		pageInfo: { __typename: "PageInfo", endCursor: `${ids.at(-1)}` },
	});

interface Chat {
	conversation: {
		messages: { edges: { node: { id: string } }[]; pageInfo: { endCursor: string } };
	};
}

test("older messages stay when the newest are refetched, and when the inbox requests fewer fields", () => {
	const cache = createInMemoryCache();
	const write = (...ids: number[]) => cache.writeQuery({ query: CHAT, data: page(...ids) });
	const read = () => {
		const { edges, pageInfo } = cache.readQuery<Chat>({ query: CHAT })?.conversation.messages ?? {};
		return [edges?.map(({ node }) => Number(node.id)), pageInfo?.endCursor];
	};
	write(9, 8, 7, 6, 5, 4);
	write(11, 10, 9);
	expect(read()).toEqual([[11, 10, 9, 8, 7, 6, 5, 4], "4"]);

	cache.writeQuery({
		query: ROW,
		data: conversation({ __typename: "MessageConnection", nodes: [message(11, "thumbnail")] }),
	});
	expect(read()).toEqual([[11, 10, 9, 8, 7, 6, 5, 4], "4"]);

	// The pages don't overlap, so messages between them may be missing.
	write(30, 29, 28);
	expect(read()).toEqual([[30, 29, 28], "28"]);
});
