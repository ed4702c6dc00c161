import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { type EntryOnDay, useFetchTimeSheetEntry } from "./useFetchTimeSheetEntry";
import type { TimeSheetEntryDeleteDocument } from "./useTimeSheetEntryDelete.generated";

const TIME_SHEET_ENTRY_DELETE_MUTATION: TimeSheetEntryDeleteDocument = gql`
	mutation TimeSheetEntryDelete($timeSheetEntryId: EncodedId!) {
		data: timeSheetEntryDelete(timeSheetEntryId: $timeSheetEntryId) {
			timeSheetEntry {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/**
 * Deletes an entry of the signed-in user and removes it from all cached lists. If the service no longer has it, it
 * counts as deleted, since only the response was lost.
 */
export function useTimeSheetEntryDelete() {
	const client = useApolloClient();
	const fetchEntry = useFetchTimeSheetEntry();
	const sendDeletion = (timeSheetEntryId: string) =>
		apolloFormSubmitPromise(async () => {
			const { data, error } = await client.mutate({
				mutation: TIME_SHEET_ENTRY_DELETE_MUTATION,
				variables: { timeSheetEntryId },
			});
			const { timeSheetEntry, userErrors } = data?.data ?? {};
			// Without the deleted entry or a reason in the response, the deletion has failed.
			const isResponseComplete = Boolean(timeSheetEntry || userErrors?.length);
			return isResponseComplete ? { data, error } : { error };
		});
	const isDeleted = async (entry: EntryOnDay): Promise<boolean> => {
		const result = await fetchEntry(entry);
		return result !== undefined && !result.entry;
	};
	return async (entry: EntryOnDay): Promise<void> => {
		await sendOnce<unknown>(
			() => sendDeletion(entry.id),
			() => isDeleted(entry),
		);
		client.cache.evict({ id: `TimeSheetEntry:${entry.id}` });
		client.cache.gc();
	};
}
