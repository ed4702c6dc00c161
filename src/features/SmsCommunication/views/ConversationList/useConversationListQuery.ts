import { useMemo } from "react";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { CONVERSATION_SUBSCRIPTION_QUERY, CONVERSATIONS_QUERY } from "../../documents/inbox";
import type {
	ConversationSubscription,
	ConversationsQueryVariables,
} from "../../documents/inbox.generated";

/** The text conversations, loaded page by page and updated live. */
export function useConversationListQuery(variables: ConversationsQueryVariables) {
	const showsOnlyUnread = Boolean(variables.filter?.hasNotification);

	/** The conversation to add to the list. Listed ones are updated anyway. */
	function getConversationToAdd(event: ConversationSubscription) {
		// It is unknown whether a new conversation matches the search.
		if (variables.searchTerm) return undefined;
		const conversation = event.conversation?.conversation;
		if (showsOnlyUnread && conversation?.readFlag) return undefined;
		return conversation;
	}

	const { data, ...query } = useCollectionQuery({
		query: CONVERSATIONS_QUERY,
		queryOptions: { variables, fetchPolicy: "cache-and-network" },
		getCollectionByPath: ({ conversations }) => conversations,
		rowsLeave: showsOnlyUnread,
		subscription: {
			document: CONVERSATION_SUBSCRIPTION_QUERY,
			getNodeByPath: getConversationToAdd,
		},
	});
	const edges = data?.conversations.edges;
	const conversations = useMemo(
		() => edges?.map(({ node }) => node).filter(({ deletedAt }) => !deletedAt) ?? [],
		[edges],
	);
	return { conversations, ...query };
}
