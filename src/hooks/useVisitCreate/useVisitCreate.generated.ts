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

export type VisitCreateAttributes = {
  instructions?: string | null | undefined;
  schedule?: VisitScheduleAttributes | null | undefined;
  title?: string | null | undefined;
};

export type VisitCreateInput = {
  visits: Array<VisitCreateAttributes>;
};

export type VisitScheduleAttributes = {
  endAt?: DateTimeAttributes | null | undefined;
  startAt?: DateTimeAttributes | null | undefined;
  teamMemberIdsToAssign?: Array<string> | null | undefined;
};

export type VisitCreateMutationVariables = Exact<{
  jobId: string;
  input: VisitCreateInput;
}>;


export type VisitCreateMutation = { data: { createdVisits: Array<{ id: string }> | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type VisitCreateDocument = TypedDocumentNode<VisitCreateMutation, VisitCreateMutationVariables>;