import { useRef } from "react";
import type { SavedAttachment } from "@/components/InputFile";
import type { ObjectViewType } from "@/components/NoteList";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import type { NoteFormValues } from "../utils/noteForm";
import { useNoteTracking } from "./useNoteTracking";
import { useUploadDiagnostics } from "./useUploadDiagnostics";

const BYTES_PER_MB = 1024 * 1024;

/** Describes all files in the editor for the logs, whatever their state. */
const describeAttachments = ({ attachmentsToAdd }: NoteFormValues) => ({
	attachmentsTotalFileSizeMB:
		attachmentsToAdd.reduce((sum, { size = 0 }) => sum + size, 0) / BYTES_PER_MB,
	attachmentsCount: attachmentsToAdd.length,
});

/** Reports each save: to analytics and, while lost files are investigated, to the logs. */
export function useNoteSaveTracking(
	objectViewType: ObjectViewType,
	savedAttachments: readonly SavedAttachment[],
) {
	const { recordNoteCreated, recordNoteUpdated, recordNoteDraftSaved, recordNoteDraftReopened } =
		useNoteTracking(objectViewType);
	const { log, logError } = useUploadDiagnostics();
	const isLowConnectivityOn = useFlags().flagEnabled(FLAGS.MobileNotesLowConnectivity);
	/** The number of attempts since the last successful save. */
	const attemptCountRef = useRef(0);
	/** What the last attempt has tried to save. */
	const valuesRef = useRef<NoteFormValues>(undefined);

	const describeLastAttempt = () =>
		valuesRef.current ? describeAttachments(valuesRef.current) : {};
	const attachmentsScreenName = `${objectViewType}View`;
	return {
		trackDraftReopened: recordNoteDraftReopened,
		trackAttempt(values: NoteFormValues, { isPreparing }: { isPreparing: boolean }) {
			valuesRef.current = values;
			attemptCountRef.current++;
			if (attemptCountRef.current > 1)
				log("", { attachmentsConsecutiveSaveAttempts: attemptCountRef.current });
			else if (isPreparing) log("", { attachmentsUserAttemptedSaveBeforeCacheCopied: true });
		},
		trackFailure(error: FormSubmitError) {
			if (error.errorType === FormSubmitErrorType.NetworkError) {
				if (isLowConnectivityOn) recordNoteDraftSaved();
				log("user sees offline banner", {
					attachmentsUserEncounteredNetworkError: error.networkErrors,
					...describeLastAttempt(),
				});
				return;
			}
			logError("user sees NotesUpsert submission error", {
				attachmentsUserEncounteredSubmitError: Object.values(error.userErrors),
				...describeLastAttempt(),
				attachmentsScreenName,
			});
		},
		trackSuccess(createdNoteId: string | undefined, editedNoteId: string | undefined) {
			log("submission succeeded", { ...describeLastAttempt(), attachmentsScreenName });
			attemptCountRef.current = 0;
			const values = valuesRef.current;
			if (!values) return;
			if (editedNoteId) recordNoteUpdated(editedNoteId, values, savedAttachments);
			else recordNoteCreated(createdNoteId, values);
		},
	};
}
