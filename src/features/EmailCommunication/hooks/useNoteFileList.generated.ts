/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The fields of the file itself. `id` and `note` are absent because `noteFiles` selects them
 * beside this fragment. `status` and `thumbnailUrl` can be null, so code that shows a file must
 * cope without them.
 */
export type NoteFileDataFragment = { contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string };

/**
 * One page of files with its position in the list. `nodes` holds at most the 30 files that a query
 * asks for, so its length needn't equal `totalCount`. The literal `__typename` values let code
 * narrow `note`, which can also be null.
 */
export type NoteFilesFragment = { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
      | { __typename: 'ClientNote', id: string }
      | { __typename: 'InvoiceNote', id: string }
      | { __typename: 'JobNote', id: string }
      | { __typename: 'QuoteNote', id: string }
      | { __typename: 'RequestNote', id: string }
     | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } };

/**
 * `useNoteFileList` passes just `objectId`; paging adds the cursor.
 */
export type InvoiceNoteFileListQueryVariables = Exact<{
  /**
   * The `EncodedId` scalar is a plain string here, so the compiler can't tell an invoice's id from
   * a job's.
   */
  objectId: string;
  /**
   * Goes into the query's `after` argument. Null or absent means the first page.
   */
  cursor?: string | null | undefined;
}>;


/**
 * `workflowObject` is the query's alias for the invoice. It can be null, so readers need a null
 * check before `noteAttachments`; below that, the connection and its `nodes` are always present.
 * `NoteFile` is derived from this type and stands for the files of all record types.
 */
export type InvoiceNoteFileListQuery = { workflowObject: { id: string, noteAttachments: { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
          | { __typename: 'ClientNote', id: string }
          | { __typename: 'InvoiceNote', id: string }
          | { __typename: 'JobNote', id: string }
          | { __typename: 'QuoteNote', id: string }
          | { __typename: 'RequestNote', id: string }
         | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } } | null };

/**
 * Structurally equal to the invoice's variables, which is what lets the job query be typed as an
 * invoice query.
 */
export type JobNoteFileListQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


/**
 * Also the result for forms, which `noteFileQueries` maps to the job query. The type of `note`
 * isn't narrowed to `JobNote`, so code must look at `__typename` rather than infer it from the
 * record.
 */
export type JobNoteFileListQuery = { workflowObject: { id: string, noteAttachments: { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
          | { __typename: 'ClientNote', id: string }
          | { __typename: 'InvoiceNote', id: string }
          | { __typename: 'JobNote', id: string }
          | { __typename: 'QuoteNote', id: string }
          | { __typename: 'RequestNote', id: string }
         | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } } | null };

/**
 * The same pair of variables again, with a quote's id in `objectId`.
 */
export type QuoteNoteFileListQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


/**
 * Keeps the shape of the invoice's result because the quote query uses the same alias and
 * fragment. A field added to one query alone would break that match.
 */
export type QuoteNoteFileListQuery = { workflowObject: { id: string, noteAttachments: { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
          | { __typename: 'ClientNote', id: string }
          | { __typename: 'InvoiceNote', id: string }
          | { __typename: 'JobNote', id: string }
          | { __typename: 'QuoteNote', id: string }
          | { __typename: 'RequestNote', id: string }
         | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } } | null };

/**
 * Here `objectId` is a request's id.
 */
export type RequestNoteFileListQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


/**
 * The request under the common alias `workflowObject`, so one path reads its files as well.
 */
export type RequestNoteFileListQuery = { workflowObject: { id: string, noteAttachments: { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
          | { __typename: 'ClientNote', id: string }
          | { __typename: 'InvoiceNote', id: string }
          | { __typename: 'JobNote', id: string }
          | { __typename: 'QuoteNote', id: string }
          | { __typename: 'RequestNote', id: string }
         | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } } | null };

/**
 * Here `objectId` is the client's own id, not that of a record belonging to the client.
 */
export type ClientNoteFileListQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


/**
 * The client under the common alias, null when the service returns none.
 */
export type ClientNoteFileListQuery = { workflowObject: { id: string, noteAttachments: { totalCount: number, nodes: Array<{ id: string, contentType: string, fileName: string, fileSize: number, status: string | null, thumbnailUrl: string | null, url: string, note:
          | { __typename: 'ClientNote', id: string }
          | { __typename: 'InvoiceNote', id: string }
          | { __typename: 'JobNote', id: string }
          | { __typename: 'QuoteNote', id: string }
          | { __typename: 'RequestNote', id: string }
         | null }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } } | null };

/**
 * Ties the result to its variables, so that Apollo infers both from the document.
 * `useNoteFileList` gives this one type to all five queries, which holds as long as their
 * selections and variables stay alike.
 */
export type InvoiceNoteFileListDocument = TypedDocumentNode<InvoiceNoteFileListQuery, InvoiceNoteFileListQueryVariables>;
export type JobNoteFileListDocument = TypedDocumentNode<JobNoteFileListQuery, JobNoteFileListQueryVariables>;
export type QuoteNoteFileListDocument = TypedDocumentNode<QuoteNoteFileListQuery, QuoteNoteFileListQueryVariables>;
export type RequestNoteFileListDocument = TypedDocumentNode<RequestNoteFileListQuery, RequestNoteFileListQueryVariables>;
export type ClientNoteFileListDocument = TypedDocumentNode<ClientNoteFileListQuery, ClientNoteFileListQueryVariables>;
