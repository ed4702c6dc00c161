import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	InvoiceCreateNoteDocument,
	InvoiceCreateNoteWaypointDocument,
	InvoiceDeleteNoteDocument,
	InvoiceEditNoteDocument,
	InvoiceNotesByPageDocument,
} from "./invoiceNotes.generated";

// Clients, requests, quotes, jobs and invoices have the same operations, each in its own file: change all of them.

export const INVOICE_CREATE_NOTE: InvoiceCreateNoteDocument = gql`
	mutation InvoiceCreateNote($invoiceId: EncodedId!, $input: NoteCreateInput!) {
		data: invoiceCreateNote(invoiceId: $invoiceId, input: $input) {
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

export const INVOICE_EDIT_NOTE: InvoiceEditNoteDocument = gql`
	mutation InvoiceEditNote($input: NoteEditInput!) {
		data: invoiceEditNote(input: $input) {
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

export const INVOICE_DELETE_NOTE: InvoiceDeleteNoteDocument = gql`
	mutation InvoiceDeleteNote($input: NoteDeleteInput!) {
		data: invoiceDeleteNote(input: $input) {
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

export const INVOICE_CREATE_NOTE_WAYPOINT: InvoiceCreateNoteWaypointDocument = gql`
	mutation InvoiceCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: invoiceCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const INVOICE_NOTES_BY_PAGE_QUERY: InvoiceNotesByPageDocument = gql`
	query invoiceNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: invoice(id: $objectId) {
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
