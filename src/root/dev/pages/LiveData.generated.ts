/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type LiveScheduleQueryVariables = Exact<{
  startAt: string;
  endAt: string;
}>;


export type LiveScheduleQuery = { scheduledItems: { nodes: Array<
      | { id: string, title: string | null }
      | { id: string, title: string | null }
      | { id: string, title: string | null }
      | { id: string, title: string | null }
    > } };
