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

const none: readonly GlobalMessage[] = [];

/** Fetched at sign-in, and again whenever the app returns to the foreground. */
export function useGlobalMessagesQuery() {
	const { data, loading, error, refetch } = useQuery(ATTENTION_GLOBAL_MESSAGES_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	useOnAppActiveState(() => {
		// The shown messages stay if the refetch fails.
		if (!loading) refetch().catch(() => undefined);
	});
	return { data, loading, error };
}

/**
 * Messages that this user has closed: the service may still list one for a moment. Once it doesn't, the next message
 * with that id is a new one.
 */
function useClosedMessages(listed: readonly GlobalMessage[] | undefined) {
	const userId = useUserId();
	const [closed, setClosed] = useState<{ userId?: string; ids: string[] }>({ ids: [] });
	useEffect(() => {
		if (!listed) return;
		setClosed((now) => {
			const ids = now.ids.filter((id) => listed.some((message) => message.id === id));
			return ids.length === now.ids.length ? now : { ...now, ids };
		});
	}, [listed]);
	const ids = closed.userId === userId ? closed.ids : undefined;
	const close = useCallback(
		(id: string) =>
			setClosed((now) => ({ userId, ids: [...(now.userId === userId ? now.ids : []), id] })),
		[userId],
	);
	return { ids, close };
}

/** For one user only: a change of business empties the cache, but a running query keeps its data. */
function FetchedMessages({
	onChange,
}: {
	onChange: (messages: readonly GlobalMessage[] | undefined) => void;
}) {
	const nodes = useGlobalMessagesQuery().data?.attention?.globalMessages?.nodes;
	useEffect(() => {
		onChange(nodes);
		return () => onChange(undefined);
	}, [nodes, onChange]);
	return null;
}

export function createGlobalMessagesContext() {
	const Context = createContext<GlobalMessages>({
		globalMessages: none,
		dismissGlobalMessage: async () => undefined,
	});
	Context.displayName = "GlobalMessagesContext";

	function GlobalMessagesProvider({ children }: PropsWithChildren) {
		const [nodes, setNodes] = useState<readonly GlobalMessage[]>();
		const userId = useUserId();
		const { ids, close } = useClosedMessages(nodes);
		const client = useApolloClient();

		const dismissGlobalMessage = useCallback(
			async (id: string) => {
				close(id);
				await client
					.mutate({
						mutation: DISMISS_GLOBAL_MESSAGE_MUTATION,
						variables: { id },
						update(cache, { data }) {
							const messages = data?.globalMessageDismiss?.messages;
							if (!messages) return;
							cache.updateQuery({ query: ATTENTION_GLOBAL_MESSAGES_QUERY }, (now) =>
								now?.attention
									? { ...now, attention: { ...now.attention, globalMessages: messages } }
									: undefined,
							);
						},
					})
					.catch(recordError);
			},
			[client, close],
		);
		const value = useMemo(
			() => ({
				globalMessages: nodes?.filter(({ id }) => !ids?.includes(id)) ?? none,
				dismissGlobalMessage,
			}),
			[nodes, ids, dismissGlobalMessage],
		);
		return (
			<Context value={value}>
				{children}
				{userId ? (
					<AfterFirstFrame key={userId}>
						{() => <FetchedMessages onChange={setNodes} />}
					</AfterFirstFrame>
				) : null}
			</Context>
		);
	}
	return { useGlobalMessagesContext: () => useContext(Context), GlobalMessagesProvider };
}

export const { useGlobalMessagesContext, GlobalMessagesProvider } = createGlobalMessagesContext();
