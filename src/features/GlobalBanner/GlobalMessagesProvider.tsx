import { useApolloClient, useQuery } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useUserId } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { ATTENTION_GLOBAL_MESSAGES_QUERY, DISMISS_GLOBAL_MESSAGE_MUTATION } from "./documents";
import type { GlobalMessageFragmentFragment } from "./documents.generated";

export type GlobalMessage = GlobalMessageFragmentFragment;

interface GlobalMessages {
	/** In the service's order. */
	globalMessages: readonly GlobalMessage[];
	dismissGlobalMessage(id: string): Promise<void>;
}

const noMessages: readonly GlobalMessage[] = [];

/** Fetched at sign-in, and again whenever the app returns to the foreground. */
export function useGlobalMessagesQuery() {
	const { data, loading, error, refetch } = useQuery(ATTENTION_GLOBAL_MESSAGES_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	useOnAppActiveState(() => {
		// If the refetch fails, the messages stay as they are.
		if (!loading) refetch().catch(() => undefined);
	});
	return { data, loading, error };
}

/**
 * The messages that this user has closed: the service may still list one for a moment. Once it doesn't, the next message
 * with that id is a new one.
 */
function useClosedMessages(fetchedMessages: readonly GlobalMessage[] | undefined) {
	const userId = useUserId();
	const [closedMessages, setClosedMessages] = useState<{ userId?: string; ids: string[] }>({
		ids: [],
	});
	useEffect(() => {
		if (!fetchedMessages) return;
		setClosedMessages((current) => {
			const fetchedIds = fetchedMessages.map(({ id }) => id);
			const ids = current.ids.filter((id) => fetchedIds.includes(id));
			// Keeps the same object if nothing has changed, to avoid a re-render.
			return ids.length === current.ids.length ? current : { ...current, ids };
		});
	}, [fetchedMessages]);
	const closedIds = closedMessages.userId === userId ? closedMessages.ids : undefined;
	const closeMessage = useCallback(
		(id: string) =>
			setClosedMessages((current) => {
				const earlierIds = current.userId === userId ? current.ids : [];
				return { userId, ids: [...earlierIds, id] };
			}),
		[userId],
	);
	return { closedIds, closeMessage };
}

/**
 * Runs the query for one user, and renders nothing. It is mounted anew for the next user: a change of business empties the
 * cache, but a running query keeps its data.
 */
function MessagesQuery({
	onChange,
}: {
	onChange: (messages: readonly GlobalMessage[] | undefined) => void;
}) {
	const { data } = useGlobalMessagesQuery();
	const fetchedMessages = data?.attention?.globalMessages?.nodes;
	useEffect(() => {
		onChange(fetchedMessages);
		return () => onChange(undefined);
	}, [fetchedMessages, onChange]);
	return null;
}

export function createGlobalMessagesContext() {
	const Context = createContext<GlobalMessages>({
		globalMessages: noMessages,
		dismissGlobalMessage: async () => undefined,
	});
	Context.displayName = "GlobalMessagesContext";

	function GlobalMessagesProvider({ children }: PropsWithChildren) {
		const [fetchedMessages, setFetchedMessages] = useState<readonly GlobalMessage[]>();
		const userId = useUserId();
		const { closedIds, closeMessage } = useClosedMessages(fetchedMessages);
		const client = useApolloClient();

		const dismissGlobalMessage = useCallback(
			async (id: string) => {
				closeMessage(id);
				await client
					.mutate({
						mutation: DISMISS_GLOBAL_MESSAGE_MUTATION,
						variables: { id },
						update(cache, { data }) {
							const globalMessages = data?.globalMessageDismiss?.messages;
							if (!globalMessages) return;
							cache.updateQuery({ query: ATTENTION_GLOBAL_MESSAGES_QUERY }, (cachedData) => {
								if (!cachedData?.attention) return undefined;
								return { ...cachedData, attention: { ...cachedData.attention, globalMessages } };
							});
						},
					})
					.catch(recordError);
			},
			[client, closeMessage],
		);
		const value = useMemo(
			() => ({
				globalMessages: fetchedMessages?.filter(({ id }) => !closedIds?.includes(id)) ?? noMessages,
				dismissGlobalMessage,
			}),
			[fetchedMessages, closedIds, dismissGlobalMessage],
		);
		return (
			<Context value={value}>
				{children}
				{userId ? (
					<AfterFirstFrame key={userId}>
						{() => <MessagesQuery onChange={setFetchedMessages} />}
					</AfterFirstFrame>
				) : null}
			</Context>
		);
	}
	return { useGlobalMessagesContext: () => useContext(Context), GlobalMessagesProvider };
}

export const { useGlobalMessagesContext, GlobalMessagesProvider } = createGlobalMessagesContext();
