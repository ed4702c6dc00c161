import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type {
	OpenSupportConversationsQuery,
	OpenSupportConversationsQueryVariables,
} from "./useOpenSupportConversations.generated";

const OPEN_SUPPORT_CONVERSATIONS: TypedDocumentNode<
	OpenSupportConversationsQuery,
	OpenSupportConversationsQueryVariables
> = gql`
	query OpenSupportConversations {
		openSupportConversations {
			intercomConversations {
				conversationId
			}
		}
	}
`;

/**
 * The ids of the conversations that the signed-in person has with our support, asked anew at each call.
 * Rejects when there is no answer: whoever calls then opens the support chat itself.
 */
export function useOpenSupportConversations() {
	const client = useApolloClient();
	const [intercomConversationIds, loading] = useOneAtATime(async (): Promise<string[]> => {
		const { data } = await client.query({
			query: OPEN_SUPPORT_CONVERSATIONS,
			fetchPolicy: "network-only",
		});
		const open = data?.openSupportConversations?.intercomConversations ?? [];
		return open.map(({ conversationId }) => conversationId);
	});
	return { intercomConversationIds, loading };
}
