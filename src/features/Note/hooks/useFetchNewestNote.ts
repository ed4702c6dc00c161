import { useApolloClient } from "@apollo/client/react";
import type { Note, ObjectViewContext } from "@/components/NoteList";
import type { NoteFragment } from "@/graphql/documents/notes.generated";
import { NOTES_QUERIES } from "../utils/notesQueries";

/**
 * Finds the current version of a note, among those of the record that shows it, page by page. Undefined if it is
 * deleted.
 */
export function useFetchNewestNote(
	{ id: objectId, type }: ObjectViewContext,
	note: Note | undefined,
) {
	const apollo = useApolloClient();

	return async function fetchNewestNote(): Promise<NoteFragment | undefined> {
		let cursor: string | null | undefined;
		let hasNextPage = true;
		while (hasNextPage) {
			const { data } = await apollo.query({
				query: NOTES_QUERIES[type],
				variables: { objectId, cursor },
				fetchPolicy: "no-cache",
			});
			const notes = data?.owner?.notes;
			const newestNote = notes?.edges.find(({ node }) => node.id === note?.id)?.node;
			if (newestNote) return newestNote;
			cursor = notes?.pageInfo.endCursor;
			hasNextPage = notes?.pageInfo.hasNextPage ?? false;
		}
		return undefined;
	};
}
