import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	QuoteCreateNoteDocument,
	QuoteCreateNoteWaypointDocument,
	QuoteDeleteNoteDocument,
	QuoteEditNoteDocument,
	QuoteNotesByPageDocument,
} from "./quoteNotes.generated";

// Clients, requests, quotes, jobs and invoices have the same operations, each in its own file: change all of them.

export const QUOTE_CREATE_NOTE: QuoteCreateNoteDocument = gql`
	mutation QuoteCreateNote($quoteId: EncodedId!, $input: NoteCreateInput!) {
		data: quoteCreateNote(quoteId: $quoteId, input: $input) {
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

export const QUOTE_EDIT_NOTE: QuoteEditNoteDocument = gql`
	mutation QuoteEditNote($input: NoteEditInput!) {
		data: quoteEditNote(input: $input) {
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

export const QUOTE_DELETE_NOTE: QuoteDeleteNoteDocument = gql`
	mutation QuoteDeleteNote($input: NoteDeleteInput!) {
		data: quoteDeleteNote(input: $input) {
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

export const QUOTE_CREATE_NOTE_WAYPOINT: QuoteCreateNoteWaypointDocument = gql`
	mutation QuoteCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: quoteCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const QUOTE_NOTES_BY_PAGE_QUERY: QuoteNotesByPageDocument = gql`
	query quoteNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: quote(id: $objectId) {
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
