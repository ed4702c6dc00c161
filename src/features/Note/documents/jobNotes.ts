import { gql, type TypedDocumentNode } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	JobCreateNoteMutation,
	JobCreateNoteMutationVariables,
	JobCreateNoteWaypointMutation,
	JobCreateNoteWaypointMutationVariables,
	JobDeleteNoteMutation,
	JobDeleteNoteMutationVariables,
	JobEditNoteMutation,
	JobEditNoteMutationVariables,
	JobNotesByPageQuery,
	JobNotesByPageQueryVariables,
} from "./jobNotes.generated";
import { NOTES_PAGE } from "./notesPage";

export const JOB_CREATE_NOTE: TypedDocumentNode<
	JobCreateNoteMutation,
	JobCreateNoteMutationVariables
> = gql`
	mutation JobCreateNote($jobId: EncodedId!, $input: NoteCreateInput!) {
		data: jobCreateNote(jobId: $jobId, input: $input) {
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

export const JOB_EDIT_NOTE: TypedDocumentNode<JobEditNoteMutation, JobEditNoteMutationVariables> =
	gql`
	mutation JobEditNote($input: NoteEditInput!) {
		data: jobEditNote(input: $input) {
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

export const JOB_DELETE_NOTE: TypedDocumentNode<
	JobDeleteNoteMutation,
	JobDeleteNoteMutationVariables
> = gql`
	mutation JobDeleteNote($input: NoteDeleteInput!) {
		data: jobDeleteNote(input: $input) {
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

export const JOB_CREATE_NOTE_WAYPOINT: TypedDocumentNode<
	JobCreateNoteWaypointMutation,
	JobCreateNoteWaypointMutationVariables
> = gql`
	mutation JobCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: jobCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const JOB_NOTES_BY_PAGE_QUERY: TypedDocumentNode<
	JobNotesByPageQuery,
	JobNotesByPageQueryVariables
> = gql`
	query jobNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: job(id: $objectId) {
			id
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10, after: $cursor) {
				...NotesPage
			}
		}
	}
	${NOTES_PAGE}
`;
