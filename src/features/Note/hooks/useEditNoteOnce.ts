import { useApolloClient } from "@apollo/client/react";
import { NoteFragment } from "@/graphql/documents";
import type { NoteFragment as Note } from "@/graphql/documents/notes.generated";
import { type Attempts, useSaveOnce } from "@/hooks/useSaveOnce";
import { idsOf } from "@/utils/mergeListChanges";
import type { NoteEditInput, NotePayload } from "../utils/noteMutations";

/** It is stored with the draft until there is a response. */
interface NoteEdit {
	input: NoteEditInput;
	/** The file names of `attachmentsToAdd`, in the same order. */
	names: readonly string[];
}

type NoteFile = Note["fileAttachments"]["nodes"][number];

/** A note to which an edit without a response has added its files after all. */
interface SavedEdit extends NotePayload {
	addedFiles?: readonly NoteFile[];
}

const getNoteFiles = (note: Note | undefined): readonly NoteFile[] =>
	note?.fileAttachments.nodes ?? [];

/** Finds a file for each name, and uses each file only once. Undefined for a name without a file. */
function findFileForEachName(
	files: readonly NoteFile[],
	names: readonly string[],
): (NoteFile | undefined)[] {
	const unusedFiles = new Set(files);
	return names.map((name) => {
		const matchingFile = [...unusedFiles].find(({ fileName }) => fileName === name);
		if (matchingFile) unusedFiles.delete(matchingFile);
		return matchingFile;
	});
}

interface EditNoteOptions {
	editNote: (input: NoteEditInput) => Promise<NotePayload>;
	fetchNewestNote: () => Promise<Note | undefined>;
	attempts: Attempts;
	/** The note's files that its editor shows. */
	shownFiles: readonly { id: string }[];
}

/**
 * Edits a note, and adds each new file once, even if responses get lost. Files are identified by name alone: one counts
 * as added if the note didn't have it before.
 */
export function useEditNoteOnce({
	editNote,
	fetchNewestNote,
	attempts,
	shownFiles,
}: EditNoteOptions) {
	const { cache } = useApolloClient();
	const saveOnce = useSaveOnce<NoteEdit, SavedEdit>(
		{
			save: ({ input }) => editNote(input),
			listExistingIds: async () => idsOf(getNoteFiles(await fetchNewestNote())),
			async findSaved({ names }, _, fileIdsBefore) {
				const note = await fetchNewestNote();
				if (!note || names.length === 0) return undefined;
				const addedFiles = getNoteFiles(note).filter(({ id }) => !fileIdsBefore.includes(id));
				const isAnyMissing = findFileForEachName(addedFiles, names).includes(undefined);
				if (isAnyMissing) return undefined;
				const id = cache.identify({ ...note });
				cache.writeFragment({ id, fragment: NoteFragment, fragmentName: "Note", data: note });
				return { data: { note, userErrors: [] }, addedFiles };
			},
			saveChanges({ addedFiles = [] }, { input, names }, sentEdit) {
				const deletedIds = input.attachmentsToDelete ?? [];
				const remainingFiles = addedFiles.filter(({ id }) => !deletedIds.includes(id));
				const savedFiles = findFileForEachName(remainingFiles, names);
				// Files that were removed from the editor since. An editor that shows them as saved files keeps them.
				const keptFileIds = [...savedFiles, ...shownFiles].map((file) => file?.id);
				const removedFiles = findFileForEachName(remainingFiles, sentEdit.names)
					.filter((file) => file !== undefined)
					.filter(({ id }) => !keptFileIds.includes(id));
				return editNote({
					...input,
					attachmentsToAdd: input.attachmentsToAdd?.filter((_, index) => !savedFiles[index]),
					attachmentsToDelete: [...deletedIds, ...idsOf(removedFiles)],
				});
			},
		},
		attempts,
	);
	return (edit: NoteEdit): Promise<NotePayload> => {
		const hasUnconfirmedEdit = attempts.read().length > 0;
		if (edit.names.length > 0 || hasUnconfirmedEdit) return saveOnce(edit);
		return editNote(edit.input);
	};
}
