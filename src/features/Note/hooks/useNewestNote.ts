import { useApolloClient } from "@apollo/client/react";
import type { Note, ObjectViewContext } from "@/components/NoteList";
import type { NoteFragment } from "@/graphql/documents/notes.generated";
import { notesByPage } from "../utils/notesByPage";

/** Finds the current version of a note, among those of the record that shows it; undefined if it is deleted. */
export function useNewestNote({ id: objectId, type }: ObjectViewContext, note: Note | undefined) {
	const client = useApolloClient();

	return async function fetchNote(): Promise<NoteFragment | undefined> {
		for (let cursor: string | null | undefined; ; ) {
			const { data } = await client.query({
				query: notesByPage[type],
				variables: { objectId, cursor },
				fetchPolicy: "no-cache",
			});
			const { edges = [], pageInfo } = data?.owner?.notes ?? {};
			const found = edges.find(({ node }) => node.id === note?.id)?.node;
			if (found || !pageInfo?.hasNextPage) return found;
			cursor = pageInfo.endCursor;
		}
	};
}
