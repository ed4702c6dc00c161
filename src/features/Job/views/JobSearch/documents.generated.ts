/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ActiveJobFragment = { id: string, title: string | null, jobNumber: number, client: { id: string, name: string }, property: { id: string, address: { id: string, street1: string | null } } | null };

export type ActiveJobsQueryVariables = Exact<{ [key: string]: never; }>;


export type ActiveJobsQuery = { jobs: { nodes: Array<{ id: string, title: string | null, jobNumber: number, client: { id: string, name: string }, property: { id: string, address: { id: string, street1: string | null } } | null }> } };

export type ActiveJobsSearchQueryVariables = Exact<{
  searchTerm: string;
}>;


export type ActiveJobsSearchQuery = { jobs: { nodes: Array<{ id: string, title: string | null, jobNumber: number, client: { id: string, name: string }, property: { id: string, address: { id: string, street1: string | null } } | null }> } };

export type ActiveJobsDocument = TypedDocumentNode<ActiveJobsQuery, ActiveJobsQueryVariables>;
export type ActiveJobsSearchDocument = TypedDocumentNode<ActiveJobsSearchQuery, ActiveJobsSearchQueryVariables>;