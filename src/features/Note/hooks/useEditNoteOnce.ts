import { useApolloClient } from "@apollo/client/react";
import { NoteFragment } from "@/graphql/documents";
import type { NoteFragment as Note } from "@/graphql/documents/notes.generated";
import { type Attempts, useSaveOnce } from "@/hooks/useSaveOnce";
import { idsOf } from "@/utils/mergeListChanges";
import type { NoteEditInput, NotePayload } from "../utils/noteMutations";

interface NoteEdit {
	input: NoteEditInput;
	/** The file names of `attachmentsToAdd`, in the same order. */
	names: readonly string[];
}

type NoteFile = Note["fileAttachments"]["nodes"][number];

/** A note to which an edit without an answer has added its files after all. */
interface SavedEdit extends NotePayload {
	added?: readonly NoteFile[];
}

const getNoteFiles = (note: Note | undefined): readonly NoteFile[] =>
	note?.fileAttachments.nodes ?? [];

/** Finds a file for each name, and uses each file only once. Undefined for a name without a file. */
function findFileForEachName(files: readonly NoteFile[], names: readonly string[]) {
	const unusedFiles = [...files];
	return names.map((name) => {
		const at = unusedFiles.findIndex(({ fileName }) => fileName === name);
		return at < 0 ? undefined : unusedFiles.splice(at, 1)[0];
	});
}

/**
 * Edits a note, and adds each new file once, even if answers get lost. Files are identified by name alone: one counts
 * as added if the note didn't have it before.
 */
export function useEditNoteOnce(
	editNote: (input: NoteEditInput) => Promise<NotePayload>,
	fetchNote: () => Promise<Note | undefined>,
	attempts: Attempts,
	/** The files of the note that its editor shows. */
	shownFiles: readonly { id: string }[] = [],
) {
	const { cache } = useApolloClient();
	const editOnce = useSaveOnce<NoteEdit, SavedEdit>(
		{
			save: ({ input }) => editNote(input),
			listExistingIds: async () => idsOf(getNoteFiles(await fetchNote())),
			async findSaved({ names }, _, before) {
				const note = await fetchNote();
				const added = getNoteFiles(note).filter(({ id }) => !before.includes(id));
				const isThere = names.length > 0 && !findFileForEachName(added, names).includes(undefined);
				if (!note || !isThere) return undefined;
				const id = cache.identify({ ...note });
				cache.writeFragment({ id, fragment: NoteFragment, fragmentName: "Note", data: note });
				return { data: { note, userErrors: [] }, added };
			},
			saveChanges({ added = [] }, { input, names }, sent) {
				const deletedIds = input.attachmentsToDelete ?? [];
				const remainingFiles = added.filter(({ id }) => !deletedIds.includes(id));
				const savedFiles = findFileForEachName(remainingFiles, names);
				// Files that were removed from the editor since. An editor that shows them as saved files keeps them.
				const removedFiles = findFileForEachName(remainingFiles, sent.names).filter(
					(file) => !savedFiles.includes(file) && !idsOf(shownFiles).includes(file?.id ?? ""),
				);
				return editNote({
					...input,
					attachmentsToAdd: input.attachmentsToAdd?.filter((_, at) => !savedFiles[at]),
					attachmentsToDelete: [...deletedIds, ...removedFiles.flatMap((file) => file?.id ?? [])],
				});
			},
		},
		attempts,
	);
	return (edit: NoteEdit): Promise<NotePayload> =>
		edit.names.length || attempts.read().length ? editOnce(edit) : editNote(edit.input);
}
