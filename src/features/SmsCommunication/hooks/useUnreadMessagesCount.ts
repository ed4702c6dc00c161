import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useMissedEvents } from "@/graphql/clients";
import { recordErrorLog } from "@/utils/logging";
import {
	UNREAD_CONVERSATIONS_QUERY,
	UNREAD_CONVERSATIONS_SUBSCRIPTION_QUERY,
} from "./unreadDocuments";

/** The number of text conversations with unread messages, updated live. */
export function useUnreadMessagesCount(isPermitted: boolean) {
	const { data, refetch, subscribeToMore } = useQuery(UNREAD_CONVERSATIONS_QUERY, {
		skip: !isPermitted,
	});
	useMissedEvents(() => {
		// Without a response, the number stays the same.
		if (isPermitted) refetch().catch(() => undefined);
	});

	useEffect(() => {
		if (!isPermitted) return;
		return subscribeToMore({
			document: UNREAD_CONVERSATIONS_SUBSCRIPTION_QUERY,
			updateQuery: (_currentData, { subscriptionData }) => {
				const { unreadConversations } = subscriptionData.data;
				// An event without a count changes nothing.
				return unreadConversations ? { unreadConversations } : undefined;
			},
			onError: (error) =>
				recordErrorLog(`Error subscribing to unread conversations count: ${error}`),
		});
	}, [isPermitted, subscribeToMore]);

	return { unreadConversationCount: data?.unreadConversations.totalCount };
}
