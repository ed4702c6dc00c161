import { useApolloClient } from "@apollo/client/react";
import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { showToast } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { noteDeletion } from "./deletions";
import { existenceQueries } from "./existence";

export type DeletableType = keyof typeof existenceQueries;

/** The mutation's payload, asked for under the name `data`: what was deleted, and the service's refusals. */
interface Answer {
	data?: { data?: object | null } | null;
}

interface DeleteRecord {
	record: { __typename: DeletableType; id: string };
	/** Sends the mutation, without an update of the cache. */
	send: () => Promise<Answer>;
	/** The question before it, and what is said after it. */
	texts: { title: string; description: string; deleted: string };
	/** Gets a failure, and nothing once the record is gone: `useLocalErrorUpdaterContext` has it. */
	onError: (error: Error | undefined) => void;
	/** Opens what comes next. Only called if the person is still on the record's screen, which closes. */
	onLeave?: () => void;
}

const holds = (value: unknown, id: string): boolean =>
	[value].flat().some((one) => (one as { id?: string } | null | undefined)?.id === id);

/**
 * Asks, deletes a record and leaves its screen; answers a function for a button. It says "deleted" only if
 * the service names the record among what it deleted, or no longer has it.
 */
export function useDeleteRecord(deletion: DeleteRecord): () => void {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const navigation = useNavigation();
	const { key: source } = useRoute();
	const latest = useLatest(deletion);

	return useCallback(() => {
		const { record, texts } = latest.current;

		const isGone = async (): Promise<boolean> => {
			const { data } = await client.query({
				query: existenceQueries[record.__typename],
				variables: { id: record.id },
				fetchPolicy: "no-cache",
			});
			return data?.record === null;
		};

		const remove = async (): Promise<void> => {
			let payload: object;
			try {
				payload = (await latest.current.send()).data?.data ?? {};
			} catch (error) {
				// The answer may have been lost after the service had done it.
				if (isNetworkFailure(error) && (await isGone().catch(() => false))) return;
				throw error;
			}
			const { userErrors, ...deleted } = payload as { userErrors?: { message: string }[] };
			const refusal = userErrors?.[0];
			if (refusal) throw new Error(refusal.message);
			if (!Object.values(deleted).some((value) => holds(value, record.id))) throw new Error();
		};

		const leave = () => {
			// Whoever went elsewhere while the service was deleting stays there.
			const isOpen = navigation.isFocused();
			// Out of its own stack first: whoever comes back to this tab would find the record again.
			const stack = navigation.getState();
			if (stack?.routes.some(({ key }) => key === source))
				navigation.dispatch({ ...StackActions.pop(), source, target: stack.key });
			if (isOpen) latest.current.onLeave?.();
		};

		const run = async () => {
			noteDeletion(record.id, "running");
			try {
				await remove();
			} catch (error) {
				noteDeletion(record.id, undefined);
				latest.current.onError(error as Error);
				return;
			}
			noteDeletion(record.id, "done");
			latest.current.onError(undefined);
			leave();
			client.cache.evict({ id: client.cache.identify(record) });
			client.cache.gc();
			showToast({ message: texts.deleted, bottomTabsVisible: true });
		};

		alerts.alert(texts.title, texts.description, [
			{ text: formatMessage(commonMessages.cancel), style: "cancel" },
			{
				text: formatMessage(commonMessages.delete),
				style: "destructive",
				onPress: () => void run(),
			},
		]);
	}, [client, navigation, source, formatMessage]);
}
