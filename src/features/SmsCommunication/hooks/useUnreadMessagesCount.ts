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
	const countAgain = () => {
		// Without an answer, the number stays the same.
		if (isPermitted) refetch().catch(() => undefined);
	};
	useMissedEvents(countAgain);

	useEffect(() => {
		if (!isPermitted) return;
		return subscribeToMore({
			document: UNREAD_CONVERSATIONS_SUBSCRIPTION_QUERY,
			updateQuery: (_, { subscriptionData }) => subscriptionData.data as never,
			onError: (error) =>
				recordErrorLog(`Error subscribing to unread conversations count: ${error}`),
		});
	}, [isPermitted, subscribeToMore]);

	return { unreadConversationCount: data?.unreadConversations.totalCount };
}
