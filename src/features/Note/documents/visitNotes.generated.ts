/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VisitNotesByPageQueryVariables = Exact<{
  objectId: string;
  cursor?: string | null | undefined;
}>;


export type VisitNotesByPageQuery = { owner: { id: string, notes: { pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null }, edges: Array<{ cursor: string, node:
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

export type VisitNotesByPageDocument = TypedDocumentNode<VisitNotesByPageQuery, VisitNotesByPageQueryVariables>;