import { useApolloClient } from "@apollo/client/react";
import type { Note, NoteType } from "@/components/NoteList";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { getNoteMutations } from "../utils/noteMutations";

/** Deletes a note and removes it from all lists. One that the service no longer has counts as deleted. */
export function useDeleteNote(noteType: NoteType, findNote: () => Promise<Note | undefined>) {
	const client = useApolloClient();
	return async (note: Note): Promise<void> => {
		const input = { noteId: note.id };
		const mutation = getNoteMutations(noteType).remove;
		await sendOnce<unknown>(
			() => apolloFormSubmitPromise(() => client.mutate({ mutation, variables: { input } })),
			async () => !(await findNote()),
		);
		client.cache.evict({ id: client.cache.identify({ ...note }) });
		client.cache.gc();
	};
}
