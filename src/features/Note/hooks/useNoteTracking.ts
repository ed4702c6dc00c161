import { filesToDelete, finishedFiles, type SavedAttachment } from "@/components/InputFile";
import type { ObjectViewType } from "@/components/NoteList";
import type { FileUpload } from "@/providers/FileUpload";
import { INTERACTED_WITH_NOTE, NOTE_CREATED, NOTE_UPDATED, recordEvent } from "@/utils/analytics";
import { isDeviceOnline } from "@/utils/network";
import type { NoteFormValues } from "../utils/noteForm";

enum NOTE_ACTIONS {
	DRAFT_SAVED = "draft_saved",
	DRAFT_REOPENED = "draft_reopened",
}

type AttachmentKind = "image" | "video" | "document";

/** Files without a type count as documents. */
function categorizeAttachment(type?: string | null): AttachmentKind {
	const [kind] = (type ?? "").toLowerCase().split("/");
	return kind === "image" || kind === "video" ? kind : "document";
}

function countAttachments(types: readonly (string | null | undefined)[]) {
	const count = (kind: AttachmentKind) =>
		String(types.filter((type) => categorizeAttachment(type) === kind).length);
	return {
		image_attachment_count: count("image"),
		document_attachment_count: count("document"),
		video_attachment_count: count("video"),
	};
}

/** Analytics of notes. */
export function useNoteTracking(objectViewType: ObjectViewType) {
	const recordInteraction = (action: NOTE_ACTIONS, more: Record<string, string> = {}) =>
		recordEvent({
			name: INTERACTED_WITH_NOTE,
			customAttributes: { action, object_view_type: objectViewType, ...more },
			sendToAmplitude: true,
		});
	const recordSave = (
		name: string,
		noteId: string | undefined,
		types: (string | null | undefined)[],
	) =>
		recordEvent({
			name,
			customAttributes: { ...countAttachments(types), ...(noteId && { note_id: noteId }) },
			sendToAmplitude: true,
		});
	const getFinishedTypes = (values: NoteFormValues) =>
		finishedFiles(values).map(({ type }) => type);
	return {
		recordNoteDraftSaved: () => recordInteraction(NOTE_ACTIONS.DRAFT_SAVED),
		recordNoteDraftReopened: () =>
			recordInteraction(NOTE_ACTIONS.DRAFT_REOPENED, { is_online: String(isDeviceOnline()) }),
		recordNoteCreated: (noteId: string | undefined, values: NoteFormValues) =>
			recordSave(
				NOTE_CREATED,
				noteId,
				values.attachmentsToAdd.map(({ type }) => type),
			),
		recordNoteUpdated(noteId: string, values: NoteFormValues, saved: readonly SavedAttachment[]) {
			const deleted = filesToDelete(values).map(({ id }) => id);
			const kept = saved.filter(({ id }) => !deleted.includes(id));
			recordSave(NOTE_UPDATED, noteId, [
				...kept.map(({ contentType }) => contentType),
				...getFinishedTypes(values),
			]);
		},
	};
}

let lastUploadStartedAt = 0;
/** Called when any upload starts. With several, times count from the latest. */
export const markUploadStart = (): void => {
	lastUploadStartedAt = Date.now();
};

const toLogFields = (upload: FileUpload, tag: string) => {
	const { cancel, ...fields } = upload;
	return Object.entries(fields).flatMap(([name, value]): [string, unknown][] => {
		const key = `attachmentsUpload${tag}_${name}`;
		if (typeof value !== "object" || value === null) return [[key, value]];
		return Object.entries(value).map(([inner, part]) => [`${key}_${inner}`, part]);
	});
};

/** The log fields of one upload. */
export function generateDatadogLogPayload(upload: FileUpload, succeeded = true) {
	return {
		...Object.fromEntries(toLogFields(upload, succeeded ? "Success" : "Failure")),
		attachmentsUploadTimeSpent: Date.now() - lastUploadStartedAt,
	};
}

/** Describes all files in the editor for analytics, whatever their state. */
export const describeAttachments = ({ attachmentsToAdd }: NoteFormValues) => ({
	attachmentsTotalFileSizeMB:
		attachmentsToAdd.reduce((sum, { size = 0 }) => sum + size, 0) / (1024 * 1024),
	attachmentsCount: attachmentsToAdd.length,
});
