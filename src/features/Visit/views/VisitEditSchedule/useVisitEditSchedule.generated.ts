/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** A moment as somebody chose it: a day of the calendar, and the time on the zone's clock if it has one. */
export type DateTimeAttributes = {
  date: string;
  /** HH:mm */
  time?: string | null | undefined;
  timezone?: string | null | undefined;
};

/** Without a start the visit leaves the schedule. */
export type VisitEditScheduleInput = {
  endAt?: DateTimeAttributes | null | undefined;
  startAt?: DateTimeAttributes | null | undefined;
};

export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type VisitScheduleFragment = { id: string, startAt: string | null, endAt: string | null, allDay: boolean, arrivalWindow: { centeredOnStartTime: boolean, id: string, duration: number, startAt: string | null } | null };

export type VisitScheduleQueryVariables = Exact<{
  visitId: string;
}>;


export type VisitScheduleQuery = { visit: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, arrivalWindow: { centeredOnStartTime: boolean, id: string, duration: number, startAt: string | null } | null } | null };

export type VisitEditScheduleMutationVariables = Exact<{
  id: string;
  input: VisitEditScheduleInput;
}>;


export type VisitEditScheduleMutation = { data: { visit: { visitStatus: VisitStatusTypeEnum, id: string, startAt: string | null, endAt: string | null, allDay: boolean, arrivalWindow: { centeredOnStartTime: boolean, id: string, duration: number, startAt: string | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitScheduleDocument = TypedDocumentNode<VisitScheduleQuery, VisitScheduleQueryVariables>;
export type VisitEditScheduleDocument = TypedDocumentNode<VisitEditScheduleMutation, VisitEditScheduleMutationVariables>;