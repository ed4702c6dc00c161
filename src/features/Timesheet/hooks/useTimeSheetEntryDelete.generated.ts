/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TimeSheetEntryDeleteMutationVariables = Exact<{
  timeSheetEntryId: string;
}>;


export type TimeSheetEntryDeleteMutation = { data: { timeSheetEntry: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type TimeSheetEntryDeleteDocument = TypedDocumentNode<TimeSheetEntryDeleteMutation, TimeSheetEntryDeleteMutationVariables>;