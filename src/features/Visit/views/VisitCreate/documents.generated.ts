/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BillingStrategy =
  | 'FIXED_PRICE'
  | 'VISIT_BASED';

export type JobDetailsQueryVariables = Exact<{
  jobId: string;
}>;


export type JobDetailsQuery = { job: { id: string, instructions: string | null, billingType: BillingStrategy, defaultVisitTitle: string | null, arrivalWindow: { id: string, centeredOnStartTime: boolean, duration: number } | null } | null };

export type JobDetailsDocument = TypedDocumentNode<JobDetailsQuery, JobDetailsQueryVariables>;