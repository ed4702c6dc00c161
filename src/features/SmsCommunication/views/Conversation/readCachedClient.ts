import { type ApolloCache, gql, type TypedDocumentNode } from "@apollo/client";
import type { ConversationClient } from "../../hooks/useSmsConversationData";
import type { KnownContactFragment } from "./readCachedClient.generated";

const CACHED_CLIENT: TypedDocumentNode<KnownContactFragment> = gql`
	fragment KnownContact on Conversation {
		with {
			id
			name
			phoneNumber {
				friendly
				raw
			}
		}
	}
`;

/** The conversation's client as the list has loaded it, for the title until the conversation itself has loaded. */
export function readCachedClient(
	cache: ApolloCache,
	conversationId: string,
): ConversationClient | undefined {
	const cacheId = cache.identify({ __typename: "Conversation", id: conversationId });
	return cache.readFragment({ id: cacheId, fragment: CACHED_CLIENT })?.with;
}
