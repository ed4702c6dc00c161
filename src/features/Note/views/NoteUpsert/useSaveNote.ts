import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { sendChanges } from "@/components/Form";
import { filesToDelete } from "@/components/InputFile";
import type { HandleNoteError, Note, NoteType, ObjectViewContext } from "@/components/NoteList";
import type { NoteFragment } from "@/graphql/documents/notes.generated";
import { fetchNewest } from "@/graphql/submit";
import { attemptsInForm } from "@/hooks/useSaveOnce";
import { type FormHandle, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { useEditNoteOnce } from "../../hooks/useEditNoteOnce";
import { useNoteUpsert } from "../../hooks/useNoteUpsert";
import { type NoteFormValues, toEditInput, uploadedFilesOfNote } from "../../utils/noteForm";
import type { NotePayload } from "../../utils/noteMutations";
import { messages } from "./messages";

interface SaveNoteOptions {
	objectViewContext: ObjectViewContext;
	noteType: NoteType;
	/** The note to edit; absent for a new one. */
	note: Note | undefined;
	handleNoteError: HandleNoteError;
	formRef: RefObject<FormHandle<NoteFormValues> | null>;
	/** Resolves with undefined if the note is deleted. */
	fetchNewestNote: () => Promise<NoteFragment | undefined>;
}

interface ChangedValues {
	/** All of the form's values. */
	values: NoteFormValues;
	/** Those that the user has changed. */
	changes: Partial<NoteFormValues>;
	/** What the changed ones were before. */
	valuesBefore: Partial<NoteFormValues>;
}

const createUserError = (message: string): FormSubmitError => ({
	errorType: FormSubmitErrorType.UserError,
	userErrors: { "": message },
});

/** The form's `onSubmit`: creates a note, or sends the changes of an existing one. */
export function useSaveNote({
	objectViewContext,
	noteType,
	note,
	handleNoteError,
	formRef,
	fetchNewestNote,
}: SaveNoteOptions) {
	const { formatMessage } = useIntl();
	const { createNote, editNote } = useNoteUpsert({ objectViewContext, noteType, handleNoteError });
	const savedFiles = note?.fileAttachments?.nodes ?? [];
	const editNoteOnce = useEditNoteOnce({
		editNote,
		fetchNewestNote,
		attempts: attemptsInForm(formRef, "sentEdits"),
		shownFiles: savedFiles,
	});

	/** If the note is deleted, or no longer shared with this record, the service refuses the save. */
	const fetchNewestLinks = async () => {
		const newestNote = await fetchNewest(async () => (await fetchNewestNote()) ?? note);
		return newestNote.linkedTo;
	};

	async function saveChanges(
		noteId: string,
		{ values, changes, valuesBefore }: ChangedValues,
	): Promise<NotePayload> {
		const newestLinks = changes.linkedTo ? await fetchNewestLinks() : undefined;
		const input = {
			noteId,
			...toEditInput({ noteType, changes, valuesBefore, values, newestLinks }),
		};
		const addedFiles = input.attachmentsToAdd ? uploadedFilesOfNote(values) : [];
		return editNoteOnce({ input, names: addedFiles.map(({ name }) => name) });
	}

	return async function saveNote(
		values: NoteFormValues,
		changes: Partial<NoteFormValues>,
		valuesBefore: Partial<NoteFormValues>,
	): Promise<NotePayload | undefined> {
		const addedFiles = note ? uploadedFilesOfNote(values) : values.attachmentsToAdd;
		const keepsSavedFiles = savedFiles.length > filesToDelete(values).length;
		const hasText = Boolean(values.message?.trim());
		// An empty note counts as a mistake.
		if (!hasText && addedFiles.length === 0 && !keepsSavedFiles)
			throw createUserError(formatMessage(messages.emptyNote));
		if (!note) return createNote(values);
		const sendNoteChanges = sendChanges<NoteFormValues, NotePayload>((changedForm) =>
			saveChanges(note.id, changedForm),
		);
		return sendNoteChanges(values, changes, valuesBefore);
	};
}
