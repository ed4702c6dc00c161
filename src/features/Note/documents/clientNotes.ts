import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	ClientCreateNoteDocument,
	ClientCreateNoteWaypointDocument,
	ClientDeleteNoteDocument,
	ClientEditNoteDocument,
	ClientNotesByPageDocument,
} from "./clientNotes.generated";

// Clients, requests, quotes, jobs and invoices have the same operations, each in its own file: change all of them.

export const CLIENT_CREATE_NOTE: ClientCreateNoteDocument = gql`
	mutation ClientCreateNote($clientId: EncodedId!, $input: NoteCreateInput!) {
		data: clientCreateNote(clientId: $clientId, input: $input) {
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

export const CLIENT_EDIT_NOTE: ClientEditNoteDocument = gql`
	mutation ClientEditNote($input: NoteEditInput!) {
		data: clientEditNote(input: $input) {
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

export const CLIENT_DELETE_NOTE: ClientDeleteNoteDocument = gql`
	mutation ClientDeleteNote($input: NoteDeleteInput!) {
		data: clientDeleteNote(input: $input) {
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

export const CLIENT_CREATE_NOTE_WAYPOINT: ClientCreateNoteWaypointDocument = gql`
	mutation ClientCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: clientCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const CLIENT_NOTES_BY_PAGE_QUERY: ClientNotesByPageDocument = gql`
	query clientNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: client(id: $objectId) {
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
