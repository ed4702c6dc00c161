import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { CommonActions, StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { sendOnce } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { recordId } from "@/navigation/routes";
import { showToast } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { isRecord } from "@/utils/typeGuards";
import { setDeletionState } from "./deletionStates";
import type { RecordExistsDocument } from "./useDeleteRecord.generated";

interface Deletable {
	__typename: "Assessment" | "Invoice" | "Job" | "Quote" | "Request" | "Task" | "Visit";
	id: string;
}

interface DeleteRecord {
	record: Deletable;
	/**
	 * Sends the mutation. It must request only `userErrors` and the ids of deleted records, since all records in the
	 * answer are removed from the cache, e.g. a job's visits.
	 */
	send: () => Promise<{ data?: object | null }>;
	/** The texts of the question before, and of the message after. */
	texts: { title: string; description: string; deleted: string };
	/** Receives an error, or undefined when a new attempt begins. Pass the function of `useLocalErrorUpdaterContext`. */
	onError: (error: Error | undefined) => void;
	/** Called once the record is deleted, before its screen closes. */
	onDeleted?: () => void;
	/** Opens the next screen. Called only if the user is still on the record's screen, which closes. */
	onLeave?: () => void;
}

/** Only the record's own type is included. */
const RECORD_EXISTS: RecordExistsDocument = gql`
	query RecordExists(
		$id: EncodedId!
		$isAssessment: Boolean!
		$isInvoice: Boolean!
		$isJob: Boolean!
		$isQuote: Boolean!
		$isRequest: Boolean!
		$isTask: Boolean!
		$isVisit: Boolean!
	) {
		assessment(id: $id) @include(if: $isAssessment) {
			id
		}
		invoice(id: $id) @include(if: $isInvoice) {
			id
		}
		job(id: $id) @include(if: $isJob) {
			id
		}
		quote(id: $id) @include(if: $isQuote) {
			id
		}
		request(id: $id) @include(if: $isRequest) {
			id
		}
		task(id: $id) @include(if: $isTask) {
			id
		}
		visit(id: $id) @include(if: $isVisit) {
			id
		}
	}
`;

type Gone = { __typename: string; id: string };

/** All records in an answer, at any depth. */
function recordsIn(value: unknown): Gone[] {
	if (Array.isArray(value)) return value.flatMap(recordsIn);
	if (!isRecord(value)) return [];
	const { __typename, id } = value;
	const own = typeof __typename === "string" && typeof id === "string" ? [{ __typename, id }] : [];
	return [...own, ...Object.values(value).flatMap(recordsIn)];
}

/**
 * Returns a button's function that asks, deletes a record and leaves its screen. It says "deleted" only if the service
 * lists the record as deleted or no longer has it.
 */
export function useDeleteRecord({
	record,
	send,
	texts,
	onError,
	onDeleted,
	onLeave,
}: DeleteRecord): () => Promise<void> {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const navigation = useNavigation();
	const { key: source } = useRoute();

	const ask = () =>
		askForConfirmation({
			title: texts.title,
			description: texts.description,
			cancel: formatMessage(commonMessages.cancel),
			confirm: formatMessage(commonMessages.delete),
			isDestructive: true,
		});

	const isGone = async (): Promise<boolean> => {
		const is = (type: Deletable["__typename"]) => record.__typename === type;
		const { data } = await client.query({
			query: RECORD_EXISTS,
			variables: {
				id: record.id,
				isAssessment: is("Assessment"),
				isInvoice: is("Invoice"),
				isJob: is("Job"),
				isQuote: is("Quote"),
				isRequest: is("Request"),
				isTask: is("Task"),
				isVisit: is("Visit"),
			},
			fetchPolicy: "no-cache",
		});
		return Object.values(data ?? {})[0] === null;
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
		// A user who has opened another screen meanwhile stays there.
		const isOpen = navigation.isFocused();
		// Removes all screens of deleted records from this stack: the job may have been opened from its visit, and twice.
		const stack = navigation.getState();
		const left = (stack?.routes ?? []).filter(
			({ key, name, params }) =>
				key !== source && !gone.some(({ id }) => id === recordId(name, params)),
		);
		// The client's screen may now lie directly above itself, and Back would seem to do nothing.
		const routes = left.filter(({ name, params }, at) => {
			const [id, above] = [recordId(name, params), left[at + 1]];
			return !id || above?.name !== name || recordId(name, above.params) !== id;
		});
		if (!stack || !routes.length) {
			// An invoice that was opened above a form is alone in its stack. With a target, only that stack is closed, and
			// not the form if the user has returned to it meanwhile.
			const parent = navigation.getParent();
			return parent?.dispatch({ ...StackActions.pop(), target: parent.getState()?.key });
		}
		navigation.dispatch({
			...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
			target: stack.key,
		});
		if (isOpen) onLeave?.();
	};

	const [run] = useOneAtATime(async () => {
		if (!(await ask())) return;
		// Clears the error of an earlier attempt.
		onError(undefined);
		setDeletionState(record.id, "running");
		let gone: Gone[];
		try {
			gone = await sendOnce(remove, async () => (await isGone()) && [record]);
		} catch (error) {
			setDeletionState(record.id, undefined);
			onError(error as Error);
			return;
		}
		onDeleted?.();
		leave(gone);
		for (const one of gone) {
			client.cache.evict({ id: client.cache.identify(one) });
			setDeletionState(one.id, "done");
		}
		client.cache.gc();
		showToast({ message: texts.deleted, bottomTabsVisible: true });
	});
	return run;
}
