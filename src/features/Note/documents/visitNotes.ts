import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type { VisitNotesByPageDocument } from "./visitNotes.generated";

export const VISIT_NOTES_BY_PAGE_QUERY: VisitNotesByPageDocument = gql`
	query visitNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: visit(id: $objectId) {
			id
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10, after: $cursor) {
				pageInfo {
					endCursor
					hasNextPage
					startCursor
				}
				edges {
					cursor
					node {
						...Note
					}
				}
			}
		}
	}
	${NoteFragment}
`;
