import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	RequestCreateNoteDocument,
	RequestCreateNoteWaypointDocument,
	RequestDeleteNoteDocument,
	RequestEditNoteDocument,
	RequestNotesByPageDocument,
} from "./requestNotes.generated";

// Clients, requests, quotes, jobs and invoices have the same operations, each in its own file: change all of them.

export const REQUEST_CREATE_NOTE: RequestCreateNoteDocument = gql`
	mutation RequestCreateNote($requestId: EncodedId!, $input: NoteCreateInput!) {
		data: requestCreateNote(requestId: $requestId, input: $input) {
			note {
				...Note
			}
			userErrors {
				path
				message
			}
		}
	}
	${NoteFragment}
`;

export const REQUEST_EDIT_NOTE: RequestEditNoteDocument = gql`
	mutation RequestEditNote($input: NoteEditInput!) {
		data: requestEditNote(input: $input) {
			note {
				...Note
			}
			userErrors {
				path
				message
			}
		}
	}
	${NoteFragment}
`;

export const REQUEST_DELETE_NOTE: RequestDeleteNoteDocument = gql`
	mutation RequestDeleteNote($input: NoteDeleteInput!) {
		data: requestDeleteNote(input: $input) {
			note {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const REQUEST_CREATE_NOTE_WAYPOINT: RequestCreateNoteWaypointDocument = gql`
	mutation RequestCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: requestCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const REQUEST_NOTES_BY_PAGE_QUERY: RequestNotesByPageDocument = gql`
	query requestNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: request(id: $objectId) {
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
