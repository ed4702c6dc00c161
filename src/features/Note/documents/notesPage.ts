import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";

/** Ten notes of a record, and where the next ones begin. */
export const NOTES_PAGE = gql`
	fragment NotesPage on NoteInterfaceConnection {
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
	${NoteFragment}
`;
