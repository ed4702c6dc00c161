/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** Missing fields stay unchanged. */
export type TimeSheetEntryEditInput = {
  /** In seconds. */
  duration?: number | null | undefined;
  note?: string | null | undefined;
  startAt?: string | null | undefined;
};

export type TimeSheetEntryEditMutationVariables = Exact<{
  timeSheetEntryId: string;
  input: TimeSheetEntryEditInput;
  canViewJobs: boolean;
}>;


export type TimeSheetEntryEditMutation = { data: { timeSheetEntry: { id: string, startAt: string, approved: boolean, finalDuration: number, ticking: boolean, note: string | null, visitDurationTotal: number, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { firstName: string | null, id: string, name: string } } | null, job?: { id: string, title: string | null, client: { id: string, name: string } } | null, user: { id: string } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type TimeSheetEntryEditDocument = TypedDocumentNode<TimeSheetEntryEditMutation, TimeSheetEntryEditMutationVariables>;