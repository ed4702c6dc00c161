import { gql, type TypedDocumentNode } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import { NOTES_PAGE } from "./notesPage";
import type {
	QuoteCreateNoteMutation,
	QuoteCreateNoteMutationVariables,
	QuoteCreateNoteWaypointMutation,
	QuoteCreateNoteWaypointMutationVariables,
	QuoteDeleteNoteMutation,
	QuoteDeleteNoteMutationVariables,
	QuoteEditNoteMutation,
	QuoteEditNoteMutationVariables,
	QuoteNotesByPageQuery,
	QuoteNotesByPageQueryVariables,
} from "./quoteNotes.generated";

export const QUOTE_CREATE_NOTE: TypedDocumentNode<
	QuoteCreateNoteMutation,
	QuoteCreateNoteMutationVariables
> = gql`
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

export const QUOTE_EDIT_NOTE: TypedDocumentNode<
	QuoteEditNoteMutation,
	QuoteEditNoteMutationVariables
> = gql`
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

export const QUOTE_DELETE_NOTE: TypedDocumentNode<
	QuoteDeleteNoteMutation,
	QuoteDeleteNoteMutationVariables
> = gql`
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

export const QUOTE_CREATE_NOTE_WAYPOINT: TypedDocumentNode<
	QuoteCreateNoteWaypointMutation,
	QuoteCreateNoteWaypointMutationVariables
> = gql`
	mutation QuoteCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: quoteCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const QUOTE_NOTES_BY_PAGE_QUERY: TypedDocumentNode<
	QuoteNotesByPageQuery,
	QuoteNotesByPageQueryVariables
> = gql`
	query quoteNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: quote(id: $objectId) {
			id
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10, after: $cursor) {
				...NotesPage
			}
		}
	}
	${NOTES_PAGE}
`;
