import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from "@apollo/client";
import { addDays } from "date-fns";
import { correctedNow } from "@/utils/network";
import { DayEntryFragment, TrackedVisitFragment } from "../documents/timeSheets";
import type {
	ClockInMutation,
	DayEntryFragment as DayEntry,
	TrackedVisitFragment as Visit,
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import {
	CREATED_ON_PHONE,
	everybodysDayListId,
	isListFetched,
	type ListedEntry,
	latestEntryListId,
	ownDayListId,
	readEntries,
	replaceEntries,
} from "./timeSheetLists";
import type { DayListFragment, VisitTimesFragment } from "./timeSheetUpdates.generated";

/*
 * Cache updates for clocking in and out, and for visit timers. Each runs for the optimistic response, again whenever
 * an earlier write was answered, and for its own answer. So it must have no other side effects. It finds entries by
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

/** An entry as mutations return it, with fewer fields of its visit than the day's list needs. */
type Entry = Omit<DayEntry, "visit" | "job"> & {
	visit:
		| (Pick<Visit, "id"> & Partial<Omit<Visit, "client">> & { client?: Partial<Visit["client"]> })
		| null;
};

interface TimesheetCache {
	cache: ApolloCache;
	/** The account's time zone. */
	timezone: string;
}

/** If it contains the entry, the write was accepted, even if there are errors for single fields. */
interface Answer<Data> {
	data?: Data | null;
}

const hasUserErrors = (userErrors: readonly unknown[] = []) => userErrors.length > 0;

export const secondsBetween = (start: string, end: string) =>
	Math.max(0, Math.trunc((Date.parse(end) - Date.parse(start)) / 1000));

const endOf = ({ startAt, finalDuration }: Entry) =>
	new Date(Date.parse(startAt) + finalDuration * 1000).toISOString();

/** The lists that may contain an entry that runs or ends at that time. It may have started the evening before. */
function listsAround(timezone: string, at: string): [today: string, dayBefore: string] {
	const date = new Date(at);
	return [ownDayListId(timezone, date), ownDayListId(timezone, date, 1)];
}

const dayEntry = { fragment: DayEntryFragment, fragmentName: "DayEntry" };

/** The signed-in user's entry that runs at a time, of one visit or of any. */
export function findRunningEntry(timesheet: TimesheetCache, at: string, visitId?: string) {
	const { cache } = timesheet;
	// An entry that started while the phone's clock was ahead starts in the future.
	const [runningEntry] = [at, addDays(at, 1).toISOString()].flatMap((time) =>
		runningEntries(timesheet, time, visitId),
	);
	return (
		runningEntry &&
		cache.readFragment({
			...dayEntry,
			id: runningEntry.ref.__ref,
			// Reads the entry without its job, which is missing for users who may not see jobs.
			variables: { canViewJobs: false },
			optimistic: true,
		})
	);
}

/**
 * The signed-in user's entries of that day, as far as the cache holds them. Until the service has answered with it,
 * the day before is included: an entry may have run past midnight.
 */
export function entriesAround({ cache, timezone }: TimesheetCache, at: string): ListedEntry[] {
	const [today, dayBefore] = listsAround(timezone, at);
	const lists = isListFetched(cache, today) ? [today] : [today, dayBefore];
	return lists.flatMap((list) => readEntries(cache, list) ?? []);
}

function runningEntries(timesheet: TimesheetCache, at: string, visitId?: string): ListedEntry[] {
	const entries = entriesAround(timesheet, at);
	return entries.filter(
		(entry, index) =>
			entry.ticking &&
			entry.startAt <= at &&
			(!visitId || entry.visitId === visitId) &&
			entries.findIndex(({ ref }) => ref.__ref === entry.ref.__ref) === index,
	);
}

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

/** The fields of a visit that the cache holds. */
export type KnownVisit = Partial<Omit<Visit, "client">> & { client?: Partial<Visit["client"]> };

export const readVisit = (cache: ApolloCache, visitId: string): KnownVisit | undefined =>
	(cache.readFragment({
		id: `Visit:${visitId}`,
		fragment: TrackedVisitFragment,
		fragmentName: "TrackedVisit",
		returnPartialData: true,
		optimistic: true,
	}) as KnownVisit | null) ?? undefined;

/** Writes an entry with all fields that the day's list needs. Otherwise the whole list would be incomplete. */
function writeEntry(cache: ApolloCache, entry: Entry, rememberedVisit?: KnownVisit): Reference {
	const entryFragment = { ...dayEntry, variables: { canViewJobs: true } };
	const cachedEntry = cache.readFragment({
		...entryFragment,
		id: `TimeSheetEntry:${entry.id}`,
		returnPartialData: true,
		optimistic: true,
	}) as Partial<DayEntry> | null;
	const { __typename: _, ...told } = entry as Entry & { __typename?: string };
	const { title, client } = cachedEntry?.job ?? {};
	const data = {
		...told,
		__typename: "TimeSheetEntry",
		// The answer only contains the job's id, so a job that isn't in the cache is left out.
		job: title === undefined || client?.name === undefined ? null : cachedEntry?.job,
		visit: entry.visit && completeVisit(cache, entry.visit, rememberedVisit),
	};
	const ref = cache.writeFragment({ ...entryFragment, data: data as DayEntry }) as Reference;
	// Apollo reapplies optimistic responses when data arrives below them. If both are equal by then, it notices no
	// change, and screens would keep the earlier optimistic values.
	if (entry.visit)
		cache.modify({
			id: `Visit:${entry.visit.id}`,
			optimistic: true,
			fields: (_, { INVALIDATE }) => INVALIDATE,
		});
	return ref;
}

function completeVisit(
	cache: ApolloCache,
	visit: NonNullable<Entry["visit"]>,
	rememberedVisit?: KnownVisit,
): Visit {
	const cachedVisit = readVisit(cache, visit.id);
	const defaults = { title: null, startAt: null, endAt: null, completedAt: null };
	return {
		__typename: "Visit",
		...defaults,
		isComplete: false,
		allDay: false,
		...rememberedVisit,
		...cachedVisit,
		...visit,
		client: {
			__typename: "Client",
			id: "",
			name: "",
			firstName: null,
			...rememberedVisit?.client,
			...cachedVisit?.client,
			...visit.client,
		},
	} as Visit;
}

/** Returns whether the cache holds the list. */
function addToList(cache: ApolloCache, list: string, entry: Entry, ref: Reference): boolean {
	const entries = readEntries(cache, list);
	if (!entries) return false;
	const otherEntries = entries.filter(({ ref: { __ref } }) => __ref !== ref.__ref);
	const isEarlier = ({ startAt }: ListedEntry) => startAt <= entry.startAt;
	const refsOf = (some: ListedEntry[]) => some.map((other) => other.ref);
	const laterEntries = otherEntries.filter((other) => !isEarlier(other));
	replaceEntries(cache, list, [
		...refsOf(otherEntries.filter(isEarlier)),
		ref,
		...refsOf(laterEntries),
	]);
	return true;
}

function addToDayList(
	{ cache, timezone }: TimesheetCache,
	date: Date,
	entry: Entry,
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
	entry: Entry,
	rememberedVisit?: KnownVisit,
): Reference {
	const { cache, timezone } = timesheet;
	const [ownList] = listsAround(timezone, entry.startAt);
	const isSameEntry = ({ ref, startAt, visitId }: ListedEntry) =>
		ref.__ref === `TimeSheetEntry:${entry.id}` ||
		// The list may have been fetched between the entry's creation and this answer.
		(startAt === entry.startAt && visitId === entry.visit?.id);
	const existingEntry = readEntries(cache, ownList)?.find(isSameEntry);
	if (existingEntry) {
		addToList(cache, everybodysDayListId(ownList), entry, existingEntry.ref);
		return existingEntry.ref;
	}

	if (entry.ticking)
		for (const otherEntry of runningEntries(timesheet, entry.startAt))
			stopEntry(cache, otherEntry, entry.startAt);
	const ref = writeEntry(cache, entry, rememberedVisit);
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
	entry: Entry,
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
	if (runningOnes.length === 0 && !isListed)
		addToDayList(timesheet, new Date(end), entry, writeEntry(cache, entry, rememberedVisit));
}

export function updateCacheAfterClockIn({
	mutationData,
	...place
}: TimesheetCache & { mutationData: Answer<ClockInMutation> }): void {
	const { userErrors, timeSheetEntry } = mutationData.data?.timeSheetClockIn ?? {};
	if (hasUserErrors(userErrors) || !timeSheetEntry || timeSheetEntry.visit) return;
	addStartedEntry(place, { ...timeSheetEntry, visit: null });
}

export function updateCacheAfterClockOut({
	stoppedTimer,
	...place
}: TimesheetCache & { stoppedTimer: Entry }): void {
	addStoppedEntry(place, stoppedTimer);
}

export function updateCacheAfterVisitTimerStart({
	mutationData,
	visitId,
	visit,
	authenticatedUserId,
	...place
}: TimesheetCache & {
	mutationData: Answer<VisitStartTimerMutation>;
	visitId: string;
	/** The visit as the phone knew it when the timer was started. */
	visit?: KnownVisit;
	/** The encoded user id. If given, the latest entry on the schedule is updated too. */
	authenticatedUserId?: string;
}): void {
	const { userErrors, startedTimer } = mutationData.data?.visitStartTimer ?? {};
	if (hasUserErrors(userErrors) || !startedTimer) return;
	const startedEntry = { ...startedTimer, visit: startedTimer.visit ?? { id: visitId } };
	const ref = addStartedEntry(place, startedEntry, visit);
	addToVisit(place.cache, visitId, ref);
	if (authenticatedUserId)
		replaceEntries(place.cache, latestEntryListId(authenticatedUserId), [ref]);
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
	const isVisitCached = cache.readFragment({ id, fragment: VISIT_ID, optimistic: true });
	if (hasCachedList || !isVisitCached) return;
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
	...place
}: TimesheetCache & {
	mutationData: Answer<VisitStopTimerMutation>;
	/** The visit as the phone knew it when the timer was stopped. */
	visit?: KnownVisit;
}): void {
	const { userErrors, startedTimer, stoppedTimer } = mutationData.data?.visitStopTimer ?? {};
	if (hasUserErrors(userErrors)) return;
	if (stoppedTimer) addStoppedEntry(place, stoppedTimer, visit);
	// The user is clocked in, so time outside visits is tracked again.
	if (startedTimer && !startedTimer.visit) addStartedEntry(place, { ...startedTimer, visit: null });
}
