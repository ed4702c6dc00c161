import { useApolloClient } from "@apollo/client/react";
import type { Note, ObjectViewContext } from "@/components/NoteList";
import type { NoteFragment } from "@/graphql/documents/notes.generated";
import { NOTES_QUERIES } from "../utils/notesQueries";

/** Finds the current version of a note, among those of the record that shows it; undefined if it is deleted. */
export function useFetchNewestNote(
	{ id: objectId, type }: ObjectViewContext,
	note: Note | undefined,
) {
	const client = useApolloClient();

	return async function fetchNote(): Promise<NoteFragment | undefined> {
		for (let cursor: string | null | undefined; ; ) {
			const { data } = await client.query({
				query: NOTES_QUERIES[type],
				variables: { objectId, cursor },
				fetchPolicy: "no-cache",
			});
			const { edges = [], pageInfo } = data?.owner?.notes ?? {};
			const newestNote = edges.find(({ node }) => node.id === note?.id)?.node;
			if (newestNote || !pageInfo?.hasNextPage) return newestNote;
			cursor = pageInfo.endCursor;
		}
	};
}
