import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from "@apollo/client";
import { correctedNow } from "@/utils/network";
import type {
	ClockInMutation,
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import { runningEntries, type TimesheetCache } from "./runningEntries";
import {
	CREATED_ON_PHONE,
	everybodysDayListId,
	type ListedEntry,
	latestEntryListId,
	ownDayListId,
	readEntries,
	replaceEntries,
} from "./timeSheetLists";
import type { DayListFragment, VisitTimesFragment } from "./timeSheetUpdates.generated";
import { type KnownVisit, type ReturnedEntry, writeTimeSheetEntry } from "./writeTimeSheetEntry";

/*
 * Cache updates for clocking in and out, and for visit timers. Each runs for the optimistic response, again whenever
 * an earlier write was answered, and for its own result. So it must have no other side effects. It finds entries by
 * time and visit, since temporary ids are gone once the service has answered.
 */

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

/** If it contains the entry, the write was accepted, even if there are errors for single fields. */
interface MutationResult<Data> {
	data?: Data | null;
}

const hasUserErrors = (userErrors: readonly unknown[] = []) => userErrors.length > 0;

export const secondsBetween = (start: string, end: string) =>
	Math.max(0, Math.trunc((Date.parse(end) - Date.parse(start)) / 1000));

const endOf = ({ startAt, finalDuration }: ReturnedEntry) =>
	new Date(Date.parse(startAt) + finalDuration * 1000).toISOString();

/** Ends an entry, and adds its time to its visit's total. */
function stopEntry(cache: ApolloCache, { ref, startAt, visitId }: ListedEntry, at: string): void {
	const seconds = secondsBetween(startAt, at);
	cache.modify<{ ticking: boolean; finalDuration: number; visitDurationTotal: number }>({
		id: ref.__ref,
		optimistic: true,
		fields: {
			ticking: () => false,
			finalDuration: () => seconds,
			visitDurationTotal: (total) => (visitId ? total + seconds : total),
		},
	});
}

/** Returns whether the cache holds the list. */
function addToList(
	cache: ApolloCache,
	list: string,
	entry: ReturnedEntry,
	ref: Reference,
): boolean {
	const entries = readEntries(cache, list);
	if (!entries) return false;
	const otherEntries = entries.filter(({ ref: { __ref } }) => __ref !== ref.__ref);
	const earlierEntries = otherEntries.filter(({ startAt }) => startAt <= entry.startAt);
	const laterEntries = otherEntries.filter(({ startAt }) => startAt > entry.startAt);
	replaceEntries(cache, list, [
		...earlierEntries.map((earlier) => earlier.ref),
		ref,
		...laterEntries.map((later) => later.ref),
	]);
	return true;
}

function addToDayList(
	{ cache, timezone }: TimesheetCache,
	date: Date,
	entry: ReturnedEntry,
	ref: Reference,
): void {
	const list = ownDayListId(timezone, date);
	addToList(cache, everybodysDayListId(list), entry, ref);
	if (!addToList(cache, list, entry, ref))
		cache.writeFragment({
			id: list,
			fragment: DAY_LIST,
			data: {
				__typename: "TimeSheetEntryConnection",
				nodes: [{ __typename: "TimeSheetEntry", id: entry.id }],
				totalCount: 1,
				pageInfo: {
					__typename: "PageInfo",
					hasNextPage: false,
					endCursor: "",
					startCursor: CREATED_ON_PHONE,
				},
			} as unknown as DayListFragment,
		});
}

function addStartedEntry(
	timesheet: TimesheetCache,
	entry: ReturnedEntry,
	rememberedVisit?: KnownVisit,
): Reference {
	const { cache, timezone } = timesheet;
	const ownList = ownDayListId(timezone, new Date(entry.startAt));
	const isSameEntry = ({ ref, startAt, visitId }: ListedEntry) =>
		ref.__ref === `TimeSheetEntry:${entry.id}` ||
		// The list may have been fetched between the entry's creation and this result.
		(startAt === entry.startAt && visitId === entry.visit?.id);
	const existingEntry = readEntries(cache, ownList)?.find(isSameEntry);
	if (existingEntry) {
		addToList(cache, everybodysDayListId(ownList), entry, existingEntry.ref);
		return existingEntry.ref;
	}

	if (entry.ticking)
		for (const otherEntry of runningEntries(timesheet, entry.startAt))
			stopEntry(cache, otherEntry, entry.startAt);
	const ref = writeTimeSheetEntry(cache, entry, rememberedVisit);
	const now = correctedNow();
	const isFromToday = ownList === ownDayListId(timezone, now);
	if (isFromToday || readEntries(cache, ownList))
		addToDayList(timesheet, new Date(entry.startAt), entry, ref);
	// An entry of an earlier day is only in today's list while it runs.
	if (!isFromToday && entry.ticking) addToDayList(timesheet, now, entry, ref);
	return ref;
}

function addStoppedEntry(
	timesheet: TimesheetCache,
	entry: ReturnedEntry,
	rememberedVisit?: KnownVisit,
): void {
	const { cache, timezone } = timesheet;
	const end = endOf(entry);
	const runningOnes = runningEntries(timesheet, end, entry.visit?.id);
	for (const one of runningOnes) stopEntry(cache, one, end);
	const id = `TimeSheetEntry:${entry.id}`;
	const isListed = readEntries(cache, ownDayListId(timezone, new Date(end)))?.some(
		({ ref }) => ref.__ref === id,
	);
	// If a running entry was ended above, that was this entry, perhaps with its temporary id.
	if (runningOnes.length === 0 && !isListed) {
		const ref = writeTimeSheetEntry(cache, entry, rememberedVisit);
		addToDayList(timesheet, new Date(end), entry, ref);
	}
}

export function updateCacheAfterClockIn({
	mutationData,
	...timesheet
}: TimesheetCache & { mutationData: MutationResult<ClockInMutation> }): void {
	const { userErrors, timeSheetEntry } = mutationData.data?.timeSheetClockIn ?? {};
	if (hasUserErrors(userErrors) || !timeSheetEntry || timeSheetEntry.visit) return;
	addStartedEntry(timesheet, { ...timeSheetEntry, visit: null });
}

export function updateCacheAfterClockOut({
	stoppedTimer,
	...timesheet
}: TimesheetCache & { stoppedTimer: ReturnedEntry }): void {
	addStoppedEntry(timesheet, stoppedTimer);
}

export function updateCacheAfterVisitTimerStart({
	mutationData,
	visitId,
	visit,
	authenticatedUserId,
	...timesheet
}: TimesheetCache & {
	mutationData: MutationResult<VisitStartTimerMutation>;
	visitId: string;
	/** The visit as the phone knew it when the timer was started. */
	visit?: KnownVisit;
	/** The encoded user id. If given, the latest entry on the schedule is updated too. */
	authenticatedUserId?: string;
}): void {
	const { userErrors, startedTimer } = mutationData.data?.visitStartTimer ?? {};
	if (hasUserErrors(userErrors) || !startedTimer) return;
	const startedEntry = { ...startedTimer, visit: startedTimer.visit ?? { id: visitId } };
	const ref = addStartedEntry(timesheet, startedEntry, visit);
	addToVisit(timesheet.cache, visitId, ref);
	if (authenticatedUserId)
		replaceEntries(timesheet.cache, latestEntryListId(authenticatedUserId), [ref]);
}

function addToVisit(cache: ApolloCache, visitId: string, ref: Reference): void {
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
	const nodes = [{ __typename: "TimeSheetEntry", id: ref.__ref.replace("TimeSheetEntry:", "") }];
	cache.writeFragment({
		id,
		fragment: VISIT_TIMES,
		data: {
			__typename: "Visit",
			id: visitId,
			timeSheetEntries: { __typename: "TimeSheetEntryConnection", nodes },
		} as VisitTimesFragment,
	});
}

const VISIT_ID = gql`
	fragment VisitExists on Visit {
		id
	}
`;

export function updateCacheAfterVisitTimerStop({
	mutationData,
	visit,
	...timesheet
}: TimesheetCache & {
	mutationData: MutationResult<VisitStopTimerMutation>;
	/** The visit as the phone knew it when the timer was stopped. */
	visit?: KnownVisit;
}): void {
	const { userErrors, startedTimer, stoppedTimer } = mutationData.data?.visitStopTimer ?? {};
	if (hasUserErrors(userErrors)) return;
	if (stoppedTimer) addStoppedEntry(timesheet, stoppedTimer, visit);
	// The user is clocked in, so time outside visits is tracked again.
	if (startedTimer && !startedTimer.visit)
		addStartedEntry(timesheet, { ...startedTimer, visit: null });
}
