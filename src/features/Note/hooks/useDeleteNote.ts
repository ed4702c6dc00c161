import { useApolloClient } from "@apollo/client/react";
import type { Note, NoteType } from "@/components/NoteList";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { getNoteMutations } from "../utils/noteMutations";

/** Deletes a note and removes it from all lists. One that the service no longer has counts as deleted. */
export function useDeleteNote(
	noteType: NoteType,
	fetchNewestNote: () => Promise<Note | undefined>,
) {
	const apollo = useApolloClient();
	return async (note: Note): Promise<void> => {
		const input = { noteId: note.id };
		const mutation = getNoteMutations(noteType).remove;
		const isDeleted = async () => {
			const newestNote = await fetchNewestNote();
			return !newestNote;
		};
		await sendOnce<unknown>(
			() => apolloFormSubmitPromise(() => apollo.mutate({ mutation, variables: { input } })),
			isDeleted,
		);
		apollo.cache.evict({ id: apollo.cache.identify({ ...note }) });
		apollo.cache.gc();
	};
}
