/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TodaysAppointmentQueryVariables = Exact<{
  startAt: string;
  endAt: string;
}>;


export type TodaysAppointmentQuery = { scheduledItems: { nodes: Array<
      | { __typename: 'Assessment', id: string, allDay: boolean, startAt: string | null, endAt: string | null, title: string | null, overrideOrder: number | null, routingOrder: number | null, completedAt: string | null, isComplete: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, assessmentClient: { name: string, id: string } | null, request: { id: string } }
      | { __typename: 'Event', id: string, allDay: boolean, startAt: string | null, endAt: string | null, title: string | null, overrideOrder: number | null, routingOrder: number | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } }
      | { __typename: 'Task', id: string, allDay: boolean, startAt: string | null, endAt: string | null, title: string | null, overrideOrder: number | null, routingOrder: number | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } }
      | { __typename: 'Visit', id: string, allDay: boolean, startAt: string | null, endAt: string | null, title: string | null, overrideOrder: number | null, routingOrder: number | null, completedAt: string | null, isComplete: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, visitClient: { name: string, id: string } }
    > } };

export type TodaysAssessmentFragment = { completedAt: string | null, isComplete: boolean, assessmentClient: { name: string, id: string } | null, request: { id: string } };

export type TodaysVisitFragment = { completedAt: string | null, isComplete: boolean, visitClient: { name: string, id: string } };

export type TodaysAppointmentDocument = TypedDocumentNode<TodaysAppointmentQuery, TodaysAppointmentQueryVariables>;