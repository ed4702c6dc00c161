import { useApolloClient } from "@apollo/client/react";
import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { sendOnce } from "@/hooks/useSaveOnce";
import { commonMessages } from "@/intl";
import { recordId } from "@/navigation/routes";
import { showToast } from "@/tessaline";
import { askWhether } from "@/utils/confirmationAlert";
import { isRecord } from "@/utils/typeGuards";
import { noteDeletion } from "./deletions";
import { existenceQueries } from "./existence";

interface Deletable {
	__typename: keyof typeof existenceQueries;
	id: string;
}

interface DeleteRecord {
	record: Deletable;
	/**
	 * Sends the mutation. It asks for `userErrors` and for the ids of what is gone, of nothing else: all
	 * records in the answer leave the phone, such as a job's visits.
	 */
	send: () => Promise<{ data?: object | null }>;
	/** The question before it, and what is said after it. */
	texts: { title: string; description: string; deleted: string };
	/** Gets a failure, and nothing once the record is gone: `useLocalErrorUpdaterContext` has it. */
	onError: (error: Error | undefined) => void;
	/** Opens what comes next. Only called if the person is still on the record's screen, which closes. */
	onLeave?: () => void;
}

type Gone = { __typename: string; id: string };

/** All records in an answer, however deep. */
function recordsIn(value: unknown): Gone[] {
	if (Array.isArray(value)) return value.flatMap(recordsIn);
	if (!isRecord(value)) return [];
	const { __typename, id } = value;
	const own = typeof __typename === "string" && typeof id === "string" ? [{ __typename, id }] : [];
	return [...own, ...Object.values(value).flatMap(recordsIn)];
}

/**
 * Asks, deletes a record and leaves its screen; answers a function for a button. It says "deleted" only if
 * the service names the record among what it deleted, or no longer has it.
 */
export function useDeleteRecord({
	record,
	send,
	texts,
	onError,
	onLeave,
}: DeleteRecord): () => Promise<void> {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const navigation = useNavigation();
	const { key: source } = useRoute();

	const ask = () =>
		askWhether({
			title: texts.title,
			description: texts.description,
			cancel: formatMessage(commonMessages.cancel),
			confirm: formatMessage(commonMessages.delete),
			isDestructive: true,
		});

	const isGone = async (): Promise<boolean> => {
		const { data } = await client.query({
			query: existenceQueries[record.__typename],
			variables: { id: record.id },
			fetchPolicy: "no-cache",
		});
		return data?.record === null;
	};

	const remove = async (): Promise<Gone[]> => {
		const { data } = await send();
		const [payload] = Object.values(data ?? {});
		const refusal = payload?.userErrors?.[0];
		if (refusal) throw new Error(refusal.message);
		const gone = recordsIn(payload);
		if (!gone.some(({ id }) => id === record.id)) throw new Error();
		return gone;
	};

	const leave = (gone: Gone[]) => {
		// Whoever went elsewhere while the service was deleting stays there.
		const isOpen = navigation.isFocused();
		// Out of its own stack first: whoever comes back to this tab would find the record again.
		const stack = navigation.getState();
		const routes = stack?.routes ?? [];
		const index = routes.findIndex(({ key }) => key === source);
		const showsGone = ({ name, params }: { name: string; params?: object }) =>
			gone.some(({ id }) => id === recordId(name, params));
		// Below a job may lie the visit that it was opened from.
		let count = 1;
		for (
			let below = routes[index - count];
			below && showsGone(below);
			below = routes[index - count]
		)
			count++;
		if (stack && index >= 0)
			navigation.dispatch({ ...StackActions.pop(count), source, target: stack.key });
		if (isOpen) onLeave?.();
	};

	const [run] = useOneAtATime(async () => {
		if (!(await ask())) return;
		// An earlier refusal says nothing of this one.
		onError(undefined);
		noteDeletion(record.id, "running");
		let gone: Gone[];
		try {
			gone = await sendOnce(remove, async () => (await isGone()) && [record]);
		} catch (error) {
			noteDeletion(record.id, undefined);
			onError(error as Error);
			return;
		}
		leave(gone);
		for (const one of gone) {
			client.cache.evict({ id: client.cache.identify(one) });
			noteDeletion(one.id, "done");
		}
		client.cache.gc();
		showToast({ message: texts.deleted, bottomTabsVisible: true });
	});
	return run;
}
