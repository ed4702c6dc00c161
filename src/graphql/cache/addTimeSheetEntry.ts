import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from "@apollo/client";
import type {
	DayListFragment,
	VisitExistsFragment,
	VisitTimesFragment,
} from "./addTimeSheetEntry.generated";
import type { TimesheetCache } from "./runningEntries";
import {
	CREATED_ON_PHONE,
	everybodysDayListId,
	type ListedEntry,
	ownDayListId,
	readEntries,
	replaceEntries,
} from "./timeSheetLists";

/* Adds an entry to the lists that the cache holds: of a day, and of the entry's visit. */

const DAY_LIST: TypedDocumentNode<DayListFragment> = gql`
	fragment DayList on TimeSheetEntryConnection {
		nodes {
			id
		}
		totalCount
		pageInfo {
			hasNextPage
			endCursor
			startCursor
		}
	}
`;

const VISIT_TIMES: TypedDocumentNode<VisitTimesFragment> = gql`
	fragment VisitTimes on Visit {
		id
		timeSheetEntries {
			nodes {
				id
			}
		}
	}
`;

const VISIT_ID: TypedDocumentNode<VisitExistsFragment> = gql`
	fragment VisitExists on Visit {
		id
	}
`;

type NewEntry = Pick<ListedEntry, "ref" | "startAt">;

const nodeOf = ({ __ref }: Reference) => ({
	__typename: "TimeSheetEntry",
	id: __ref.replace("TimeSheetEntry:", ""),
});

/** Adds the entry by its time, or moves it there. Returns whether the cache holds the list. */
export function addToList(cache: ApolloCache, listId: string, newEntry: NewEntry): boolean {
	const entries = readEntries(cache, listId);
	if (!entries) return false;
	const otherEntries = entries.filter(({ ref }) => ref.__ref !== newEntry.ref.__ref);
	const earlierEntries = otherEntries.filter(({ startAt }) => startAt <= newEntry.startAt);
	const laterEntries = otherEntries.filter(({ startAt }) => startAt > newEntry.startAt);
	const sortedEntries = [...earlierEntries, newEntry, ...laterEntries];
	replaceEntries(
		cache,
		listId,
		sortedEntries.map(({ ref }) => ref),
	);
	return true;
}

/** Adds the entry to the lists of a day. If the cache lacks the user's own one, it begins with this entry. */
export function addToDayLists(
	{ cache, timezone }: TimesheetCache,
	date: Date,
	newEntry: NewEntry,
): void {
	const ownListId = ownDayListId(timezone, date);
	addToList(cache, everybodysDayListId(ownListId), newEntry);
	if (addToList(cache, ownListId, newEntry)) return;
	cache.writeFragment({
		id: ownListId,
		fragment: DAY_LIST,
		// The generated types lack `__typename`, which the cache needs.
		data: {
			__typename: "TimeSheetEntryConnection",
			nodes: [nodeOf(newEntry.ref)],
			totalCount: 1,
			pageInfo: {
				__typename: "PageInfo",
				hasNextPage: false,
				endCursor: "",
				startCursor: CREATED_ON_PHONE,
			},
		} as DayListFragment,
	});
}

/** Adds the entry to its visit's list, unless the cache doesn't know the visit. */
export function addToVisit(cache: ApolloCache, visitId: string, ref: Reference): void {
	const id = `Visit:${visitId}`;
	let hasCachedList = false;
	cache.modify<{ timeSheetEntries: { nodes: readonly Reference[] } }>({
		id,
		optimistic: true,
		fields: {
			timeSheetEntries(entries) {
				hasCachedList = true;
				const { nodes } = entries as { nodes: readonly Reference[] };
				if (nodes.some(({ __ref }) => __ref === ref.__ref)) return entries;
				return { ...entries, nodes: [...nodes, ref] } as never;
			},
		},
	});
	if (hasCachedList) return;
	const isVisitCached = cache.readFragment({ id, fragment: VISIT_ID, optimistic: true }) !== null;
	if (!isVisitCached) return;
	cache.writeFragment({
		id,
		fragment: VISIT_TIMES,
		data: {
			__typename: "Visit",
			id: visitId,
			timeSheetEntries: { __typename: "TimeSheetEntryConnection", nodes: [nodeOf(ref)] },
		} as VisitTimesFragment,
	});
}
