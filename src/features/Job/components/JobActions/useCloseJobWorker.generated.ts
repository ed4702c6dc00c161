/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type JobCloseVisitInfoQueryVariables = Exact<{
  jobId: string;
}>;


export type JobCloseVisitInfoQuery = { job: { id: string, jobNumber: number, visitsInfo: { futureCount: number, pastCount: number, incompleteTotal: number } } | null };

export type JobCloseVisitsInfoFragment = { futureCount: number, pastCount: number, incompleteTotal: number };

export type JobCloseVisitInfoDocument = TypedDocumentNode<JobCloseVisitInfoQuery, JobCloseVisitInfoQueryVariables>;