import { type ApolloClient, gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { sendOnce } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { showToast } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { isRecord } from "@/utils/typeGuards";
import { setDeletionState } from "./deletionStates";
import { type RecordReference, useCloseDeletedScreens } from "./useCloseDeletedScreens";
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

async function isDeletedOnService(client: ApolloClient, record: Deletable): Promise<boolean> {
	const isType = (type: Deletable["__typename"]) => record.__typename === type;
	const { data } = await client.query({
		query: RECORD_EXISTS,
		variables: {
			id: record.id,
			isAssessment: isType("Assessment"),
			isInvoice: isType("Invoice"),
			isJob: isType("Job"),
			isQuote: isType("Quote"),
			isRequest: isType("Request"),
			isTask: isType("Task"),
			isVisit: isType("Visit"),
		},
		fetchPolicy: "no-cache",
	});
	const [queriedRecord] = Object.values(data ?? {});
	return queriedRecord === null;
}

/** All records in a result, at any depth. */
function findRecords(value: unknown): RecordReference[] {
	if (Array.isArray(value)) return value.flatMap(findRecords);
	if (!isRecord(value)) return [];
	const { __typename, id } = value;
	const innerRecords = Object.values(value).flatMap(findRecords);
	if (typeof __typename !== "string" || typeof id !== "string") return innerRecords;
	return [{ __typename, id }, ...innerRecords];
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
	const closeDeletedScreens = useCloseDeletedScreens(onLeave);

	const confirmDeletion = () =>
		askForConfirmation({
			title: texts.title,
			description: texts.description,
			cancel: formatMessage(commonMessages.cancel),
			confirm: formatMessage(commonMessages.delete),
			isDestructive: true,
		});

	const sendDeletion = async (): Promise<RecordReference[]> => {
		const { data } = await send();
		const [payload] = Object.values(data ?? {});
		const refusal = payload?.userErrors?.[0];
		if (refusal) throw new Error(refusal.message);
		const deletedRecords = findRecords(payload);
		// `sendOnce` then checks whether the service still has the record.
		if (!deletedRecords.some(({ id }) => id === record.id)) throw new Error();
		return deletedRecords;
	};

	const [deleteRecord] = useOneAtATime(async () => {
		const isConfirmed = await confirmDeletion();
		if (!isConfirmed) return;
		// Clears the error of an earlier attempt.
		onError(undefined);
		setDeletionState(record.id, "running");
		let deletedRecords: RecordReference[];
		try {
			deletedRecords = await sendOnce(
				sendDeletion,
				async () => (await isDeletedOnService(client, record)) && [record],
			);
		} catch (error) {
			setDeletionState(record.id, undefined);
			onError(error as Error);
			return;
		}
		onDeleted?.();
		closeDeletedScreens(deletedRecords);
		for (const deletedRecord of deletedRecords) {
			client.cache.evict({ id: client.cache.identify(deletedRecord) });
			setDeletionState(deletedRecord.id, "done");
		}
		client.cache.gc();
		showToast({ message: texts.deleted, bottomTabsVisible: true });
	});
	return deleteRecord;
}
