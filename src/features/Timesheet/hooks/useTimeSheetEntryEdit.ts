import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { DayEntryFragment } from "@/graphql/documents/timeSheets";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useAuthorize } from "@/providers/Authorization";
import type { TimeSheetEntryInput } from "../components/TimesheetEntryForm";
import type {
	TimeSheetEntryDeleteMutation,
	TimeSheetEntryDeleteMutationVariables,
	TimeSheetEntryEditMutation,
	TimeSheetEntryEditMutationVariables,
} from "./useTimeSheetEntryEdit.generated";

const TIME_SHEET_ENTRY_EDIT_MUTATION: TypedDocumentNode<
	TimeSheetEntryEditMutation,
	TimeSheetEntryEditMutationVariables
> = gql`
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

const TIME_SHEET_ENTRY_DELETE_MUTATION: TypedDocumentNode<
	TimeSheetEntryDeleteMutation,
	TimeSheetEntryDeleteMutationVariables
> = gql`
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

/** Saves an entry. The answer holds all that the day shows, so its total is right at once. */
export function useTimeSheetEntryEdit() {
	const { can } = useAuthorize();
	const [edit] = useMutation(TIME_SHEET_ENTRY_EDIT_MUTATION);
	return (timeSheetEntryId: string, input: TimeSheetEntryInput) =>
		apolloFormSubmitPromise(() =>
			edit({ variables: { timeSheetEntryId, input, canViewJobs: can("viewJobs") } }),
		);
}

/** Deletes an entry, and takes it out of every list that holds it. */
export function useTimeSheetEntryDelete() {
	const [remove] = useMutation(TIME_SHEET_ENTRY_DELETE_MUTATION);
	return (timeSheetEntryId: string) =>
		apolloFormSubmitPromise(async () => {
			const { data, error } = await remove({
				variables: { timeSheetEntryId },
				update(cache, answer) {
					const entry = answer.data?.data?.timeSheetEntry;
					if (entry) cache.evict({ id: cache.identify(entry) });
				},
			});
			// Without the entry it hasn't been deleted, whatever else is answered.
			const isDone = data?.data?.timeSheetEntry || data?.data?.userErrors.length;
			return isDone ? { data, error } : { error };
		});
}
