/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SalespeopleQueryVariables = Exact<{ [key: string]: never; }>;


export type SalespeopleQuery = { users: { nodes: Array<{ id: string, name: { full: string }, avatar: { initials: string | null, image: { photoUrl: string | null } | null } | null }> } };

export type KnownSalespersonFragment = { id: string, name: { full: string } };

export type SalespeopleDocument = TypedDocumentNode<SalespeopleQuery, SalespeopleQueryVariables>;