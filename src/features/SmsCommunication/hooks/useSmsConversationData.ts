import { useEffect, useMemo } from "react";
import { useMissedEvents } from "@/graphql/clients";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { useLatest } from "@/utils/useLatest";
import { CONVERSATION_MESSAGE_SUBSCRIPTION, SINGLE_CONVERSATION_QUERY } from "../documents/chat";
import type { ConversationMessagesQuery } from "../documents/chat.generated";
import { useSendText } from "./useSendText";

type ServiceConversation = NonNullable<ConversationMessagesQuery["conversation"]>;
export type ServiceMessage = ServiceConversation["messages"]["edges"][number]["node"];
export type ConversationClient = ServiceConversation["with"];

/** If the subscription hasn't delivered the copy of a sent text by then, its event was lost. */
const SENT_COPY_TIMEOUT_MS = 3000;

const noMessages: readonly ServiceMessage[] = [];

/** One conversation: its messages, newest first, the texts being sent, and live updates. */
export function useSmsConversationData(id: string) {
	const { data, error, refresh, nextPage, loadingInitialContent, loadingRefresh, loadingNextPage } =
		useCollectionQuery({
			query: SINGLE_CONVERSATION_QUERY,
			queryOptions: {
				variables: { id },
				fetchPolicy: "cache-and-network",
				nextFetchPolicy: "cache-first",
			},
			getCollectionByPath: ({ conversation }) => conversation?.messages,
			subscription: {
				document: CONVERSATION_MESSAGE_SUBSCRIPTION,
				options: { variables: { conversationId: id } },
				getNodeByPath: ({ conversationMessage }) => conversationMessage?.message,
			},
		});
	useMissedEvents(refresh);

	const conversation = data?.conversation;
	const edges = conversation?.messages.edges;
	const messages = useMemo(() => edges?.map(({ node }) => node) ?? noMessages, [edges]);
	const client = conversation?.with;
	const arrivedIds = useMemo(
		() => new Set(messages.flatMap(({ clientGeneratedId }) => clientGeneratedId ?? [])),
		[messages],
	);
	const { interimMessages, sendMessage } = useSendText(id, client?.phoneNumber.raw, arrivedIds);

	const latestRefreshRef = useLatest(refresh);
	const awaitedCopies = interimMessages.filter(({ state }) => state === "sent").length;
	useEffect(() => {
		if (awaitedCopies === 0) return;
		const timer = setTimeout(() => latestRefreshRef.current(), SENT_COPY_TIMEOUT_MS);
		return () => clearTimeout(timer);
	}, [awaitedCopies]);

	return {
		messages,
		interimMessages,
		client,
		error,
		/** The conversation no longer exists. */
		isGone: Boolean(data) && !conversation && !loadingInitialContent,
		isLoading: !data && loadingInitialContent,
		isFetching: loadingInitialContent || loadingRefresh || loadingNextPage,
		isLoadingEarlier: loadingNextPage,
		refetch: refresh,
		fetchMoreMessages: nextPage,
		sendMessage,
	};
}
