import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { DayEntryFragment } from "@/graphql/documents/timeSheets";
import { submitChange } from "@/graphql/submit";
import { useAuthorize } from "@/providers/Authorization";
import type { TimeSheetEntryInput } from "../components/TimesheetEntryForm";
import type { TimeSheetEntryEditDocument } from "./useTimeSheetEntryEdit.generated";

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
