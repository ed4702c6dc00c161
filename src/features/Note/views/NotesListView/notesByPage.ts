import type { TypedDocumentNode } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { parse } from "graphql";
import { type Note, ObjectViewType } from "@/components/NoteList";
import { NoteFragment } from "@/graphql/documents";

interface NotesByPage {
	owner: {
		id: string;
		notes: {
			pageInfo: { endCursor: string | null; hasNextPage: boolean };
			edges: { cursor: string; node: Note }[];
		};
	} | null;
}

type NotesByPageQuery = TypedDocumentNode<NotesByPage, { objectId: string; cursor?: string }>;

const fragment = print(NoteFragment);

/** Six kinds of records have notes, and only the name of the field differs. */
const queryOf = (field: string): NotesByPageQuery =>
	parse(`query ${field}NotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: ${field}(id: $objectId) {
			id
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10, after: $cursor) {
				pageInfo { endCursor hasNextPage startCursor }
				edges { cursor node { ...Note } }
			}
		}
	} ${fragment}`);

export const notesByPage: Record<ObjectViewType, NotesByPageQuery> = {
	[ObjectViewType.Client]: queryOf("client"),
	[ObjectViewType.Request]: queryOf("request"),
	[ObjectViewType.Quote]: queryOf("quote"),
	[ObjectViewType.Job]: queryOf("job"),
	[ObjectViewType.Invoice]: queryOf("invoice"),
	[ObjectViewType.Visit]: queryOf("visit"),
};
