import { gql, type TypedDocumentNode } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	InvoiceCreateNoteMutation,
	InvoiceCreateNoteMutationVariables,
	InvoiceCreateNoteWaypointMutation,
	InvoiceCreateNoteWaypointMutationVariables,
	InvoiceDeleteNoteMutation,
	InvoiceDeleteNoteMutationVariables,
	InvoiceEditNoteMutation,
	InvoiceEditNoteMutationVariables,
	InvoiceNotesByPageQuery,
	InvoiceNotesByPageQueryVariables,
} from "./invoiceNotes.generated";
import { NOTES_PAGE } from "./notesPage";

export const INVOICE_CREATE_NOTE: TypedDocumentNode<
	InvoiceCreateNoteMutation,
	InvoiceCreateNoteMutationVariables
> = gql`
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

export const INVOICE_EDIT_NOTE: TypedDocumentNode<
	InvoiceEditNoteMutation,
	InvoiceEditNoteMutationVariables
> = gql`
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

export const INVOICE_DELETE_NOTE: TypedDocumentNode<
	InvoiceDeleteNoteMutation,
	InvoiceDeleteNoteMutationVariables
> = gql`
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

export const INVOICE_CREATE_NOTE_WAYPOINT: TypedDocumentNode<
	InvoiceCreateNoteWaypointMutation,
	InvoiceCreateNoteWaypointMutationVariables
> = gql`
	mutation InvoiceCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: invoiceCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const INVOICE_NOTES_BY_PAGE_QUERY: TypedDocumentNode<
	InvoiceNotesByPageQuery,
	InvoiceNotesByPageQueryVariables
> = gql`
	query invoiceNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: invoice(id: $objectId) {
			id
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10, after: $cursor) {
				...NotesPage
			}
		}
	}
	${NOTES_PAGE}
`;
