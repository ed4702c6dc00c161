/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type VisitStandsQueryVariables = Exact<{
  visitId: string;
  canViewJobs: boolean;
  canViewInvoices: boolean;
}>;


export type VisitStandsQuery = { visit: { id: string, isComplete: boolean, visitStatus: VisitStatusTypeEnum, completedAt: string | null, job?: { id: string, jobStatus: JobStatusTypeEnum }, invoice?: { id: string } | null } | null };

export type VisitStandsDocument = TypedDocumentNode<VisitStandsQuery, VisitStandsQueryVariables>;