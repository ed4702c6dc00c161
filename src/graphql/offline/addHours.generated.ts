/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** What is left out stays as it is. */
export type TimeSheetEntryEditInput = {
  /** Seconds. */
  duration?: number | null | undefined;
  note?: string | null | undefined;
  startAt?: string | null | undefined;
};

export type AddHoursMutationVariables = Exact<{
  timeSheetEntryId: string;
  input: TimeSheetEntryEditInput;
}>;


export type AddHoursMutation = { timeSheetEntryEdit: { userErrors: Array<{ path: Array<string>, message: string }>, timeSheetEntry: { id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null } | null } | null };
