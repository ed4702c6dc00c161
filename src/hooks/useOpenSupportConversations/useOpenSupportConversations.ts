import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type { OpenSupportConversationsDocument } from "./useOpenSupportConversations.generated";

const OPEN_SUPPORT_CONVERSATIONS: OpenSupportConversationsDocument = gql`
	query OpenSupportConversations {
		openSupportConversations {
			intercomConversations {
				conversationId
			}
		}
	}
`;

/**
 * Fetches the ids of the user's conversations with our support at each call. Rejects without a result; the caller then
 * opens the support chat itself.
 */
export function useOpenSupportConversations() {
	const client = useApolloClient();
	const [intercomConversationIds, loading] = useOneAtATime(async (): Promise<string[]> => {
		const { data } = await client.query({
			query: OPEN_SUPPORT_CONVERSATIONS,
			fetchPolicy: "network-only",
		});
		const conversations = data?.openSupportConversations?.intercomConversations ?? [];
		return conversations.map(({ conversationId }) => conversationId);
	});
	return { intercomConversationIds, loading };
}
