/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientMediaLibraryQueryVariables = Exact<{
  clientId: string;
  first?: number | null | undefined;
  cursor?: string | null | undefined;
}>;


export type ClientMediaLibraryQuery = { mediaLibrary: { nodes: Array<{ id: string, createdAt: string, file: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean } } | null };

export type ClientMediaLibraryDocument = TypedDocumentNode<ClientMediaLibraryQuery, ClientMediaLibraryQueryVariables>;