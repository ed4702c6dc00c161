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

export type AddClockInMutationVariables = Exact<{
  startAt: string;
}>;


export type AddClockInMutation = { timeSheetClockIn: { timeSheetEntry: { id: string } | null } | null };

export type AddVisitStartMutationVariables = Exact<{
  visitId: string;
  startAt: string;
}>;


export type AddVisitStartMutation = { visitStartTimer: { startedTimer: { id: string } | null } | null };

export type AddClockOutMutationVariables = Exact<{
  stopAt: string;
}>;


export type AddClockOutMutation = { timeSheetClockOut: { timeSheetEntry: { id: string } | null } | null };

export type EditEntryTimesMutationVariables = Exact<{
  entryId: string;
  input: TimeSheetEntryEditInput;
}>;


export type EditEntryTimesMutation = { timeSheetEntryEdit: { userErrors: Array<{ message: string }> } | null };

export type RemoveEntryMutationVariables = Exact<{
  entryId: string;
}>;


export type RemoveEntryMutation = { timeSheetEntryDelete: { userErrors: Array<{ message: string }> } | null };

export type AddClockInDocument = TypedDocumentNode<AddClockInMutation, AddClockInMutationVariables>;
export type AddVisitStartDocument = TypedDocumentNode<AddVisitStartMutation, AddVisitStartMutationVariables>;
export type AddClockOutDocument = TypedDocumentNode<AddClockOutMutation, AddClockOutMutationVariables>;
export type EditEntryTimesDocument = TypedDocumentNode<EditEntryTimesMutation, EditEntryTimesMutationVariables>;
export type RemoveEntryDocument = TypedDocumentNode<RemoveEntryMutation, RemoveEntryMutationVariables>;