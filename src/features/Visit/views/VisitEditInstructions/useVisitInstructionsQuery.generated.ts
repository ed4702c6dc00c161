/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VisitInstructionsQueryVariables = Exact<{
  visitId: string;
}>;


export type VisitInstructionsQuery = { visit: { id: string, instructions: string | null, job: { id: string, jobType: string | null } } | null };

export type VisitInstructionsDocument = TypedDocumentNode<VisitInstructionsQuery, VisitInstructionsQueryVariables>;