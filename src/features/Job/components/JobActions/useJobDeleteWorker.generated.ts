/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type JobDeleteMutationVariables = Exact<{
  jobIds: Array<string> | string;
}>;


export type JobDeleteMutation = { data: { deletedJobs: Array<{ __typename: 'Job', id: string, visits: { totalCount: number, nodes: Array<{ __typename: 'Visit', id: string }> } }> | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobDeleteDocument = TypedDocumentNode<JobDeleteMutation, JobDeleteMutationVariables>;