/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** The address of an uploaded file. */
export type NoteAttachmentInput = {
  url: string;
};

export type NoteCreateInput = {
  attachments?: Array<NoteAttachmentInput> | null | undefined;
  linkedTo?: NoteLinkInput | null | undefined;
  message: string;
};

export type NoteDeleteInput = {
  noteId: string;
};

export type NoteEditInput = {
  attachmentsToAdd?: Array<NoteAttachmentInput> | null | undefined;
  attachmentsToDelete?: Array<string> | null | undefined;
  linkedTo?: NoteLinkInput | null | undefined;
  message?: string | null | undefined;
  noteId: string;
};

export type NoteLinkInput = {
  invoices?: boolean | null | undefined;
  jobs?: boolean | null | undefined;
  quotes?: boolean | null | undefined;
  requests?: boolean | null | undefined;
};

export type NoteWaypointInput = {
  accuracy?: number | null | undefined;
  lat: string;
  lng: string;
};

export type InvoiceCreateNoteMutationVariables = Exact<{
  invoiceId: string;
  input: NoteCreateInput;
}>;


export type InvoiceCreateNoteMutation = { data: { note: { id: string, createdAt: string, message: string, createdBy:
        | { name: string }
        | { fullName: string }
        | Record<PropertyKey, never>
       | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type InvoiceEditNoteMutationVariables = Exact<{
  input: NoteEditInput;
}>;


export type InvoiceEditNoteMutation = { data: { note: { id: string, createdAt: string, message: string, createdBy:
        | { name: string }
        | { fullName: string }
        | Record<PropertyKey, never>
       | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type InvoiceDeleteNoteMutationVariables = Exact<{
  input: NoteDeleteInput;
}>;


export type InvoiceDeleteNoteMutation = { data: { note: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type InvoiceCreateNoteWaypointMutationVariables = Exact<{
  noteId: string;
  input: NoteWaypointInput;
}>;


export type InvoiceCreateNoteWaypointMutation = { data: { userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type InvoiceNotesByPageQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


export type InvoiceNotesByPageQuery = { owner: { id: string, notes: { pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null }, edges: Array<{ cursor: string, node:
          | { id: string, createdAt: string, message: string, createdBy:
              | { name: string }
              | { fullName: string }
              | Record<PropertyKey, never>
             | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
          | { id: string, createdAt: string, message: string, createdBy:
              | { name: string }
              | { fullName: string }
              | Record<PropertyKey, never>
             | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
          | { id: string, createdAt: string, message: string, createdBy:
              | { name: string }
              | { fullName: string }
              | Record<PropertyKey, never>
             | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
          | { id: string, createdAt: string, message: string, createdBy:
              | { name: string }
              | { fullName: string }
              | Record<PropertyKey, never>
             | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
          | { id: string, createdAt: string, message: string, createdBy:
              | { name: string }
              | { fullName: string }
              | Record<PropertyKey, never>
             | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
         }> } } | null };

export type InvoiceCreateNoteDocument = TypedDocumentNode<InvoiceCreateNoteMutation, InvoiceCreateNoteMutationVariables>;
export type InvoiceEditNoteDocument = TypedDocumentNode<InvoiceEditNoteMutation, InvoiceEditNoteMutationVariables>;
export type InvoiceDeleteNoteDocument = TypedDocumentNode<InvoiceDeleteNoteMutation, InvoiceDeleteNoteMutationVariables>;
export type InvoiceCreateNoteWaypointDocument = TypedDocumentNode<InvoiceCreateNoteWaypointMutation, InvoiceCreateNoteWaypointMutationVariables>;
export type InvoiceNotesByPageDocument = TypedDocumentNode<InvoiceNotesByPageQuery, InvoiceNotesByPageQueryVariables>;