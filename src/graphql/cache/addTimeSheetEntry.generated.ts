/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type DayListFragment = { totalCount: number, nodes: Array<{ id: string }>, pageInfo: { hasNextPage: boolean, endCursor: string | null, startCursor: string | null } };

export type VisitTimesFragment = { id: string, timeSheetEntries: { nodes: Array<{ id: string }> } };

export type VisitExistsFragment = { id: string };
