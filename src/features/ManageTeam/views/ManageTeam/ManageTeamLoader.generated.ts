/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UsersListQueryVariables = Exact<{ [key: string]: never; }>;


export type UsersListQuery = { users: { nodes: Array<{ id: string, isAccountOwner: boolean, name: { full: string } }> } };

export type UsersListDocument = TypedDocumentNode<UsersListQuery, UsersListQueryVariables>;