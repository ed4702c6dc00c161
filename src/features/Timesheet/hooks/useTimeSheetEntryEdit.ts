import { gql } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { DayEntryFragment, TIMESHEET_ENTRIES_QUERY } from "@/graphql/documents/timeSheets";
import { apolloFormSubmitPromise, sendOnce, submitChange } from "@/graphql/submit";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { getDayKey } from "@/utils/format";
import type { TimeSheetEntryInput } from "../components/TimesheetEntryForm";
import type {
	TimeSheetEntryDeleteDocument,
	TimeSheetEntryEditDocument,
} from "./useTimeSheetEntryEdit.generated";

const TIME_SHEET_ENTRY_EDIT_MUTATION: TimeSheetEntryEditDocument = gql`
	mutation TimeSheetEntryEdit(
		$timeSheetEntryId: EncodedId!
		$input: TimeSheetEntryEditInput!
		$canViewJobs: Boolean!
	) {
		data: timeSheetEntryEdit(timeSheetEntryId: $timeSheetEntryId, input: $input) {
			timeSheetEntry {
				...DayEntry
			}
			userErrors {
				path
				message
			}
		}
	}
	${DayEntryFragment}
`;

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

interface Entry {
	id: string;
	startAt: string;
}

/** Asks the service for an entry, which may have been deleted or moved to another day. */
export function useFetchTimeSheetEntry() {
	const client = useApolloClient();
	const timezone = useAccountContext().account.timezone.name;
	return async ({ id, startAt }: Entry) => {
		const { data } = await client.query({
			query: TIMESHEET_ENTRIES_QUERY,
			variables: {
				activeOnDate: getDayKey(timezone, startAt),
				currentUserOnly: true,
				canViewJobs: false,
			},
			fetchPolicy: "no-cache",
		});
		return data && { entry: data.timeSheetEntries.nodes.find((entry) => entry.id === id) };
	};
}

/** Saves an entry. The mutation returns all fields of the day's list, so that the day's total is updated at once. */
export function useTimeSheetEntryEdit() {
	const { can } = useAuthorize();
	const [sendEdit] = useMutation(TIME_SHEET_ENTRY_EDIT_MUTATION);
	return (timeSheetEntryId: string, input: TimeSheetEntryInput) =>
		submitChange(timeSheetEntryId, sendEdit, {
			timeSheetEntryId,
			input,
			canViewJobs: can("viewJobs"),
		});
}

/**
 * Deletes an entry of the signed-in user and removes it from all cached lists. If the service no longer has it, it
 * counts as deleted, since only an answer was lost.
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
			// Without the entry in the answer, it wasn't deleted.
			const isResponseComplete = data?.data?.timeSheetEntry || data?.data?.userErrors.length;
			return isResponseComplete ? { data, error } : { error };
		});
	const isDeleted = async (entry: Entry): Promise<boolean> => {
		const result = await fetchEntry(entry);
		return result !== undefined && !result.entry;
	};
	return async (entry: Entry): Promise<void> => {
		await sendOnce<unknown>(
			() => sendDeletion(entry.id),
			() => isDeleted(entry),
		);
		client.cache.evict({ id: `TimeSheetEntry:${entry.id}` });
		client.cache.gc();
	};
}
