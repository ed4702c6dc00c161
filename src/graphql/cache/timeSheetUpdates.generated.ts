/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * `finalDuration` is in seconds and only counts once `ticking` is false: for a running entry,
 * `readEntries` ignores it and takes infinity instead.
 */
export type DayEntryFragment = { id: string, startAt: string, approved: boolean, finalDuration: number, ticking: boolean, note: string | null, visitDurationTotal: number, visit: { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { id: string, name: string, firstName: string | null } } | null, job: { id: string, title: string | null, client: { id: string, name: string } } | null, user: { id: string } };

/**
 * `startCursor` also tells where the list comes from: `isDayFetched` compares it with
 * `CREATED_ON_PHONE`, and counts any other value, even null, as an answer of the service.
 */
export type DayListFragment = { totalCount: number, nodes: Array<{ id: string }>, pageInfo: { hasNextPage: boolean, endCursor: string | null, startCursor: string | null } };

export type VisitTimesFragment = { id: string, timeSheetEntries: { nodes: Array<{ id: string }> } };

export type TrackedVisitFragment = { id: string, title: string | null, startAt: string | null, endAt: string | null, isComplete: boolean, completedAt: string | null, allDay: boolean, client: { id: string, name: string, firstName: string | null } };

export type VisitExistsFragment = { id: string };
