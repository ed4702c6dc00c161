import { gql } from "@apollo/client";
import { NoteFragment } from "@/graphql/documents";
import type {
	JobCreateNoteDocument,
	JobCreateNoteWaypointDocument,
	JobDeleteNoteDocument,
	JobEditNoteDocument,
	JobNotesByPageDocument,
} from "./jobNotes.generated";

// Clients, requests, quotes, jobs and invoices have the same operations, each in its own file: change all of them.

export const JOB_CREATE_NOTE: JobCreateNoteDocument = gql`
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

export const JOB_EDIT_NOTE: JobEditNoteDocument = gql`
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

export const JOB_DELETE_NOTE: JobDeleteNoteDocument = gql`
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

export const JOB_CREATE_NOTE_WAYPOINT: JobCreateNoteWaypointDocument = gql`
	mutation JobCreateNoteWaypoint($noteId: EncodedId!, $input: NoteWaypointInput!) {
		data: jobCreateNoteWaypoint(noteId: $noteId, input: $input) {
			userErrors {
				path
				message
			}
		}
	}
`;

export const JOB_NOTES_BY_PAGE_QUERY: JobNotesByPageDocument = gql`
	query jobNotesByPage($objectId: EncodedId!, $cursor: String) {
		owner: job(id: $objectId) {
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
