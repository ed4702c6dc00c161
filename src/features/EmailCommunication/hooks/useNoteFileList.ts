/*
 * Loads the files attached to a record's notes, page by page, for whichever type of record is
 * given. Each query aliases its record to `workflowObject` and spreads the same fragments, so one
 * hook can read any result by one path. The hook picks the query by type, has `useCollectionQuery`
 * run it, and returns the list state with a plain array of files in place of the raw data.
 */
import { gql } from "@apollo/client";
import { WorkflowObjectType } from "@/graphql/documents";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import type {
	InvoiceNoteFileListDocument,
	InvoiceNoteFileListQuery,
} from "./useNoteFileList.generated";

const noteFileData = gql`
	fragment noteFileData on NoteFileInterface {
		contentType
		fileName
		fileSize
		status
		thumbnailUrl
		url
	}
`;

/**
 * The screen groups files by `note.__typename`. Interpolating `noteFileData` here brings its
 * definition along into each query that uses this fragment.
 */
const noteFiles = gql`
	fragment noteFiles on NoteFileInterfaceConnection {
		nodes {
			id
			note {
				__typename
				id
			}
			...noteFileData
		}
		pageInfo {
			endCursor
			hasNextPage
			startCursor
		}
		totalCount
	}
	${noteFileData}
`;

/** These five queries differ only in the record that they read, so that their results have the same type. */
type NoteFileListQuery = InvoiceNoteFileListDocument;

/**
 * With 70 files, the pages hold 30, 30 and 10. A missing `$cursor` starts at the first file.
 */
const INVOICE_NOTE_FILE_LIST_QUERY: NoteFileListQuery = gql`
	query InvoiceNoteFileList($objectId: EncodedId!, $cursor: String) {
		workflowObject: invoice(id: $objectId) {
			id
			noteAttachments(
				sort: { field: WORKFLOW_ORDER, direction: DESCENDING }
				first: 30
				after: $cursor
			) {
				...noteFiles
			}
		}
	}
	${noteFiles}
`;

/**
 * Serves forms too, in which case `objectId` must still be a job's id.
 */
const JOB_NOTE_FILE_LIST_QUERY: NoteFileListQuery = gql`
	query JobNoteFileList($objectId: EncodedId!, $cursor: String) {
		workflowObject: job(id: $objectId) {
			id
			noteAttachments(
				sort: { field: WORKFLOW_ORDER, direction: DESCENDING }
				first: 30
				after: $cursor
			) {
				...noteFiles
			}
		}
	}
	${noteFiles}
`;

const QUOTE_NOTE_FILE_LIST_QUERY: NoteFileListQuery = gql`
	query QuoteNoteFileList($objectId: EncodedId!, $cursor: String) {
		workflowObject: quote(id: $objectId) {
			id
			noteAttachments(
				sort: { field: WORKFLOW_ORDER, direction: DESCENDING }
				first: 30
				after: $cursor
			) {
				...noteFiles
			}
		}
	}
	${noteFiles}
`;

const REQUEST_NOTE_FILE_LIST_QUERY: NoteFileListQuery = gql`
	query RequestNoteFileList($objectId: EncodedId!, $cursor: String) {
		workflowObject: request(id: $objectId) {
			id
			noteAttachments(
				sort: { field: WORKFLOW_ORDER, direction: DESCENDING }
				first: 30
				after: $cursor
			) {
				...noteFiles
			}
		}
	}
	${noteFiles}
`;

const CLIENT_NOTE_FILE_LIST_QUERY: NoteFileListQuery = gql`
	query ClientNoteFileList($objectId: EncodedId!, $cursor: String) {
		workflowObject: client(id: $objectId) {
			id
			noteAttachments(
				sort: { field: WORKFLOW_ORDER, direction: DESCENDING }
				first: 30
				after: $cursor
			) {
				...noteFiles
			}
		}
	}
	${noteFiles}
`;

/** A form has the files of its job. */
const noteFileQueries = {
	[WorkflowObjectType.Client]: CLIENT_NOTE_FILE_LIST_QUERY,
	[WorkflowObjectType.Request]: REQUEST_NOTE_FILE_LIST_QUERY,
	[WorkflowObjectType.Quote]: QUOTE_NOTE_FILE_LIST_QUERY,
	[WorkflowObjectType.Form]: JOB_NOTE_FILE_LIST_QUERY,
	[WorkflowObjectType.Job]: JOB_NOTE_FILE_LIST_QUERY,
	[WorkflowObjectType.Invoice]: INVOICE_NOTE_FILE_LIST_QUERY,
};

export type NoteFile = NonNullable<
	InvoiceNoteFileListQuery["workflowObject"]
>["noteAttachments"]["nodes"][number] & { note: { __typename?: string } | null };

/**
 * A single shared array, so that an empty result keeps its identity between renders. A fresh `[]`
 * each time would make the `useMemo` in `FileAttachments` run again.
 */
const noNoteFiles: readonly NoteFile[] = [];

/** The files from all notes of a record, thirty per page. */
export function useNoteFileList({ id, type }: { id: string; type: WorkflowObjectType }) {
	// The first read goes to the network even if the cache has files; later ones may use the
	// cache.
	const { data, ...listState } = useCollectionQuery({
		query: noteFileQueries[type],
		queryOptions: {
			variables: { objectId: id },
			fetchPolicy: "network-only",
			nextFetchPolicy: "cache-first",
		},
		getCollectionByPath: (result) => result.workflowObject?.noteAttachments,
	});
	// Inside the hook this name hides the fragment above. A missing result and a null record both
	// give the empty list, so callers must look at the loading and error state to tell "no files"
	// from "not known".
	const noteFiles: readonly NoteFile[] = data?.workflowObject?.noteAttachments.nodes ?? noNoteFiles;
	return { ...listState, noteFiles };
}
