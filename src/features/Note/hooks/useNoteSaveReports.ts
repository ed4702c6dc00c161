import { useRef } from "react";
import type { SavedAttachment } from "@/components/InputFile";
import type { ObjectViewType } from "@/components/NoteList";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import type { NoteFormValues } from "../utils/noteForm";
import { describeAttachments, useNoteTracking } from "./useNoteTracking";
import { useUploadDiagnostics } from "./useUploadDiagnostics";

/** Reports each save: to analytics and, while lost files are investigated, to the logs. */
export function useNoteSaveReports(
	objectViewType: ObjectViewType,
	savedAttachments: readonly SavedAttachment[],
) {
	const { recordNoteCreated, recordNoteUpdated, recordNoteDraftSaved, recordNoteDraftReopened } =
		useNoteTracking(objectViewType);
	const { log, logError } = useUploadDiagnostics();
	const isLowConnectivityOn = useFlags().flagEnabled(FLAGS.MobileNotesLowConnectivity);
	/** The number of attempts since the last successful save. */
	const attempts = useRef(0);
	const values = useRef<NoteFormValues>(undefined);

	const describe = () => (values.current ? describeAttachments(values.current) : {});
	const attachmentsScreenName = `${objectViewType}View`;
	return {
		draftReopened: recordNoteDraftReopened,
		attempt(current: NoteFormValues, { isPreparing }: { isPreparing: boolean }) {
			values.current = current;
			attempts.current++;
			if (attempts.current > 1) log("", { attachmentsConsecutiveSaveAttempts: attempts.current });
			else if (isPreparing) log("", { attachmentsUserAttemptedSaveBeforeCacheCopied: true });
		},
		failure(error: FormSubmitError) {
			if (error.errorType === FormSubmitErrorType.NetworkError) {
				if (isLowConnectivityOn) recordNoteDraftSaved();
				return log("user sees offline banner", {
					attachmentsUserEncounteredNetworkError: error.networkErrors,
					...describe(),
				});
			}
			logError("user sees NotesUpsert submission error", {
				attachmentsUserEncounteredSubmitError: Object.values(error.userErrors),
				...describe(),
				attachmentsScreenName,
			});
		},
		success(newId: string | undefined, editedId: string | undefined) {
			log("submission succeeded", { ...describe(), attachmentsScreenName });
			attempts.current = 0;
			if (!values.current) return;
			if (editedId) recordNoteUpdated(editedId, values.current, savedAttachments);
			else recordNoteCreated(newId, values.current);
		},
	};
}
