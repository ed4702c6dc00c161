import { useMemo } from "react";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { CONVERSATION_SUBSCRIPTION_QUERY, CONVERSATIONS_QUERY } from "../../documents/inbox";
import type { ConversationsQueryVariables } from "../../documents/inbox.generated";

/** The text conversations, loaded page by page and updated live. */
export function useConversationListQuery(variables: ConversationsQueryVariables) {
	const { data, ...query } = useCollectionQuery({
		query: CONVERSATIONS_QUERY,
		queryOptions: { variables, fetchPolicy: "cache-and-network" },
		getCollectionByPath: ({ conversations }) => conversations,
		rowsLeave: Boolean(variables.filter?.hasNotification),
		subscription: {
			document: CONVERSATION_SUBSCRIPTION_QUERY,
			getNodeByPath: (news) => {
				const conversation = news.conversation?.conversation;
				// During a search, new conversations aren't added, since it is unknown whether they match. Listed ones are
				// updated anyway.
				if (variables.searchTerm) return undefined;
				return variables.filter?.hasNotification && conversation?.readFlag
					? undefined
					: conversation;
			},
		},
	});
	const edges = data?.conversations.edges;
	const conversations = useMemo(
		() => edges?.map(({ node }) => node).filter(({ deletedAt }) => !deletedAt) ?? [],
		[edges],
	);
	return { conversations, ...query };
}
