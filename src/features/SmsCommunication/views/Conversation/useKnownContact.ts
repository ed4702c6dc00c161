import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import type { ConversationClient } from "../../hooks/useSmsConversationData";
import type { KnownContactFragment } from "./useKnownContact.generated";

const KNOWN: TypedDocumentNode<KnownContactFragment> = gql`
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

/** The contact from the list's cached data, until the service has answered. */
export function useKnownContact(conversationId: string) {
	const { cache } = useApolloClient();
	return useState<ConversationClient | undefined>(() => {
		const id = cache.identify({ __typename: "Conversation", id: conversationId });
		return cache.readFragment({ id, fragment: KNOWN })?.with;
	});
}
