import { useMutation } from "@apollo/client/react";
import type { NoteType } from "@/components/NoteList";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { noteMutations } from "../utils/noteMutations";

export function useDeleteNote(noteType: NoteType) {
	const [remove, { loading, error }] = useMutation(noteMutations(noteType).remove);
	const handleRemove = (noteId: string) =>
		apolloFormSubmitPromise(() =>
			remove({
				variables: { input: { noteId } },
				update(cache, { data }) {
					const note = data?.data?.note;
					if (!note) return;
					cache.evict({ id: cache.identify(note) });
					cache.gc();
				},
			}),
		);
	return { handleRemove, loading, error };
}
