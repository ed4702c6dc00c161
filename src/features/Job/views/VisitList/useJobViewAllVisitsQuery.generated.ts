/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type JobViewAllVisitsQueryVariables = Exact<{
  jobId: string;
  canViewVisits: boolean;
}>;


export type JobViewAllVisitsQuery = { job: { id: string } & { lateVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, todayVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, unscheduledVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, upcomingVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, completeVisits?: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> } } | null };

export type AllJobVisitsFragment = { lateVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, todayVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, unscheduledVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, upcomingVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> }, completeVisits: { nodes: Array<{ id: string, startAt: string | null, endAt: string | null, allDay: boolean, visitStatus: VisitStatusTypeEnum }> } };

export type JobViewAllVisitsDocument = TypedDocumentNode<JobViewAllVisitsQuery, JobViewAllVisitsQueryVariables>;