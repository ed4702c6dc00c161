import { filesToDelete, finishedFiles, type SavedAttachment } from "@/components/InputFile";
import type { ObjectViewType } from "@/components/NoteList";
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
	const [mediaType] = (type ?? "").toLowerCase().split("/");
	return mediaType === "image" || mediaType === "video" ? mediaType : "document";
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
	const recordInteraction = (action: NOTE_ACTIONS, attributes: Record<string, string> = {}) =>
		recordEvent({
			name: INTERACTED_WITH_NOTE,
			customAttributes: { action, object_view_type: objectViewType, ...attributes },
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
	return {
		recordNoteDraftSaved: () => recordInteraction(NOTE_ACTIONS.DRAFT_SAVED),
		recordNoteDraftReopened: () =>
			recordInteraction(NOTE_ACTIONS.DRAFT_REOPENED, { is_online: String(isDeviceOnline()) }),
		recordNoteCreated(noteId: string | undefined, values: NoteFormValues) {
			const types = values.attachmentsToAdd.map(({ type }) => type);
			recordSave(NOTE_CREATED, noteId, types);
		},
		recordNoteUpdated(noteId: string, values: NoteFormValues, saved: readonly SavedAttachment[]) {
			const deletedIds = filesToDelete(values).map(({ id }) => id);
			const remainingTypes = saved
				.filter(({ id }) => !deletedIds.includes(id))
				.map(({ contentType }) => contentType);
			const addedTypes = finishedFiles(values).map(({ type }) => type);
			recordSave(NOTE_UPDATED, noteId, [...remainingTypes, ...addedTypes]);
		},
	};
}
