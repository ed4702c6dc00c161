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

export type HomeScheduleQueryVariables = Exact<{
  assignedTo?: Array<string> | string | null | undefined;
  startAt: string;
  endAt: string;
  canViewSchedule: boolean;
  canViewJobs: boolean;
  canViewRequests: boolean;
}>;


export type HomeScheduleQuery = { scheduledItems?: { nodes: Array<
      | { __typename: 'Assessment', startAt: string | null, endAt: string | null, allDay: boolean, isComplete: boolean, title: string | null, instructions: string | null, isDefaultTitle: boolean, overrideOrder: number | null, id: string, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, assessmentClient: { id: string, name: string } | null, assessmentProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, street: string | null, coordinates: { latitude: number, longitude: number } | null } } | null, request?: { id: string } }
      | { __typename: 'Event', id: string }
      | { __typename: 'Task', id: string }
      | { __typename: 'Visit', startAt: string | null, endAt: string | null, allDay: boolean, isComplete: boolean, visitStatus: VisitStatusTypeEnum, title: string | null, instructions: string | null, isDefaultTitle: boolean, overrideOrder: number | null, incompleteJobFormsCount: number, id: string, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, visitClient: { id: string, name: string }, visitProperty: { id: string, name: string | null, routingOrder: number | null, address: { id: string, street: string | null, coordinates: { latitude: number, longitude: number } | null } } | null, job?: { id: string, title: string | null }, timeSheetEntries: { nodes: Array<{ id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null }> } }
    > } };

export type HomePlaceFragment = { id: string, name: string | null, routingOrder: number | null, address: { id: string, street: string | null, coordinates: { latitude: number, longitude: number } | null } };

export type DailyRevenueQueryVariables = Exact<{
  day: string;
}>;


export type DailyRevenueQuery = { revenueCalculation: { total: number } };

export type HomeScheduleDocument = TypedDocumentNode<HomeScheduleQuery, HomeScheduleQueryVariables>;
export type DailyRevenueDocument = TypedDocumentNode<DailyRevenueQuery, DailyRevenueQueryVariables>;