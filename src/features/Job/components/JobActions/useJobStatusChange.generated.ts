/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type IncompleteVisitDecisionEnum =
  | 'COMPLETE_PAST_DESTROY_FUTURE'
  | 'DESTROY_ALL';

export type JobCloseInput = {
  modifyIncompleteVisitsBy?: IncompleteVisitDecisionEnum | null | undefined;
};

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type JobReopenMutationVariables = Exact<{
  jobId: string;
}>;


export type JobReopenMutation = { data: { job: { id: string, jobStatus: JobStatusTypeEnum, completedAt: string | null, updatedAt: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type JobCloseMutationVariables = Exact<{
  jobId: string;
  input: JobCloseInput;
}>;


export type JobCloseMutation = { data: { job: { id: string, jobStatus: JobStatusTypeEnum, updatedAt: string, completedAt: string | null, endAt: string | null, visits: { nodes: Array<{ id: string, isComplete: boolean, endAt: string | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type JobReopenDocument = TypedDocumentNode<JobReopenMutation, JobReopenMutationVariables>;
export type JobCloseDocument = TypedDocumentNode<JobCloseMutation, JobCloseMutationVariables>;