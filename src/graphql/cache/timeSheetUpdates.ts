import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from "@apollo/client";
import { addDays } from "date-fns";
import { rightNow } from "@/utils/network";
import { DayEntryFragment, TrackedVisitFragment } from "../documents/timeSheets";
import type {
	ClockInMutation,
	DayEntryFragment as DayEntry,
	TrackedVisitFragment as Visit,
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import {
	BEGUN_ON_THE_PHONE,
	changeList,
	everybodysDay,
	isListAnswered,
	type ListedEntry,
	latestEntryList,
	ownDay,
	readList,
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

interface Place {
	cache: ApolloCache;
	/** The account's time zone. */
	timezone: string;
}

/** If it contains the entry, the write was accepted, even if there are errors for single fields. */
interface Answer<Data> {
	data?: Data | null;
}

const isRefused = (userErrors: readonly unknown[] = []) => userErrors.length > 0;

export const secondsBetween = (start: string, end: string) =>
	Math.max(0, Math.trunc((Date.parse(end) - Date.parse(start)) / 1000));

const endOf = ({ startAt, finalDuration }: Entry) =>
	new Date(Date.parse(startAt) + finalDuration * 1000).toISOString();

/** The lists that may contain an entry that runs or ends at that time. It may have started the evening before. */
function listsAround(timezone: string, at: string): [today: string, dayBefore: string] {
	const date = new Date(at);
	return [ownDay(timezone, date), ownDay(timezone, date, 1)];
}

const dayEntry = { fragment: DayEntryFragment, fragmentName: "DayEntry" };

/** The signed-in user's entry that runs at a time, of one visit or of any. */
export function findRunningEntry(place: Place, at: string, visitId?: string) {
	const { cache } = place;
	// An entry that started while the phone's clock was ahead starts in the future.
	const [running] = [at, addDays(at, 1).toISOString()].flatMap((time) =>
		runningEntries(place, time, visitId),
	);
	return (
		running &&
		cache.readFragment({
			...dayEntry,
			id: running.ref.__ref,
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
export function entriesAround({ cache, timezone }: Place, at: string): ListedEntry[] {
	const [today, dayBefore] = listsAround(timezone, at);
	const lists = isListAnswered(cache, today) ? [today] : [today, dayBefore];
	return lists.flatMap((list) => readList(cache, list) ?? []);
}

function runningEntries(place: Place, at: string, visitId?: string): ListedEntry[] {
	const entries = entriesAround(place, at);
	return entries.filter(
		(entry, index) =>
			entry.ticking &&
			entry.startAt <= at &&
			(!visitId || entry.visitId === visitId) &&
			entries.findIndex(({ ref }) => ref.__ref === entry.ref.__ref) === index,
	);
}

/** Ends an entry, and adds its time to its visit's total. */
function stop(cache: ApolloCache, { ref, startAt, visitId }: ListedEntry, at: string): void {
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
function write(cache: ApolloCache, entry: Entry, remembered?: KnownVisit): Reference {
	const written = { ...dayEntry, variables: { canViewJobs: true } };
	const known = cache.readFragment({
		...written,
		id: `TimeSheetEntry:${entry.id}`,
		returnPartialData: true,
		optimistic: true,
	}) as Partial<DayEntry> | null;
	const { __typename: _, ...told } = entry as Entry & { __typename?: string };
	const { title, client } = known?.job ?? {};
	const data = {
		...told,
		__typename: "TimeSheetEntry",
		// The answer only contains the job's id, so a job that isn't in the cache is left out.
		job: title === undefined || client?.name === undefined ? null : known?.job,
		visit: entry.visit && completed(cache, entry.visit, remembered),
	};
	const ref = cache.writeFragment({ ...written, data: data as DayEntry }) as Reference;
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

function completed(
	cache: ApolloCache,
	visit: NonNullable<Entry["visit"]>,
	remembered?: KnownVisit,
): Visit {
	const known = readVisit(cache, visit.id);
	const unknown = { title: null, startAt: null, endAt: null, completedAt: null };
	return {
		__typename: "Visit",
		...unknown,
		isComplete: false,
		allDay: false,
		...remembered,
		...known,
		...visit,
		client: {
			__typename: "Client",
			id: "",
			name: "",
			firstName: null,
			...remembered?.client,
			...known?.client,
			...visit.client,
		},
	} as Visit;
}

/** Returns whether the cache holds the list. */
function addToList(cache: ApolloCache, list: string, entry: Entry, ref: Reference): boolean {
	const entries = readList(cache, list);
	if (!entries) return false;
	const others = entries.filter(({ ref: { __ref } }) => __ref !== ref.__ref);
	const isEarlier = ({ startAt }: ListedEntry) => startAt <= entry.startAt;
	const refs = (some: ListedEntry[]) => some.map((other) => other.ref);
	const later = others.filter((other) => !isEarlier(other));
	changeList(cache, list, [...refs(others.filter(isEarlier)), ref, ...refs(later)]);
	return true;
}

function addToDay({ cache, timezone }: Place, date: Date, entry: Entry, ref: Reference): void {
	const list = ownDay(timezone, date);
	addToList(cache, everybodysDay(list), entry, ref);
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
					startCursor: BEGUN_ON_THE_PHONE,
				},
			} as unknown as DayListFragment,
		});
}

function showStarted(place: Place, entry: Entry, remembered?: KnownVisit): Reference {
	const { cache, timezone } = place;
	const [ownList] = listsAround(timezone, entry.startAt);
	const isThere = ({ ref, startAt, visitId }: ListedEntry) =>
		ref.__ref === `TimeSheetEntry:${entry.id}` ||
		// The list may have been fetched between the entry's creation and this answer.
		(startAt === entry.startAt && visitId === entry.visit?.id);
	const listed = readList(cache, ownList)?.find(isThere);
	if (listed) {
		addToList(cache, everybodysDay(ownList), entry, listed.ref);
		return listed.ref;
	}

	if (entry.ticking)
		for (const running of runningEntries(place, entry.startAt)) stop(cache, running, entry.startAt);
	const ref = write(cache, entry, remembered);
	const now = rightNow();
	const isFromToday = ownList === ownDay(timezone, now);
	if (isFromToday || readList(cache, ownList)) addToDay(place, new Date(entry.startAt), entry, ref);
	// An entry of an earlier day is only in today's list while it runs.
	if (!isFromToday && entry.ticking) addToDay(place, now, entry, ref);
	return ref;
}

function showStopped(place: Place, entry: Entry, remembered?: KnownVisit): void {
	const { cache, timezone } = place;
	const end = endOf(entry);
	const running = runningEntries(place, end, entry.visit?.id);
	for (const one of running) stop(cache, one, end);
	const id = `TimeSheetEntry:${entry.id}`;
	const isThere = readList(cache, ownDay(timezone, new Date(end)))?.some(
		({ ref }) => ref.__ref === id,
	);
	// If a running entry was ended above, that was this entry, perhaps with its temporary id.
	if (running.length === 0 && !isThere)
		addToDay(place, new Date(end), entry, write(cache, entry, remembered));
}

export function updateCacheAfterClockIn({
	mutationData,
	...place
}: Place & { mutationData: Answer<ClockInMutation> }): void {
	const { userErrors, timeSheetEntry } = mutationData.data?.timeSheetClockIn ?? {};
	if (isRefused(userErrors) || !timeSheetEntry || timeSheetEntry.visit) return;
	showStarted(place, { ...timeSheetEntry, visit: null });
}

export function updateCacheAfterClockOut({
	stoppedTimer,
	...place
}: Place & { stoppedTimer: Entry }): void {
	showStopped(place, stoppedTimer);
}

export function updateCacheAfterVisitTimerStart({
	mutationData,
	visitId,
	visit,
	authenticatedUserId,
	...place
}: Place & {
	mutationData: Answer<VisitStartTimerMutation>;
	visitId: string;
	/** The visit as the phone knew it when the timer was started. */
	visit?: KnownVisit;
	/** The encoded user id. If given, the latest entry on the schedule is updated too. */
	authenticatedUserId?: string;
}): void {
	const { userErrors, startedTimer } = mutationData.data?.visitStartTimer ?? {};
	if (isRefused(userErrors) || !startedTimer) return;
	const started = { ...startedTimer, visit: startedTimer.visit ?? { id: visitId } };
	const ref = showStarted(place, started, visit);
	showOnVisit(place.cache, visitId, ref);
	if (authenticatedUserId) changeList(place.cache, latestEntryList(authenticatedUserId), [ref]);
}

function showOnVisit(cache: ApolloCache, visitId: string, ref: Reference): void {
	const id = `Visit:${visitId}`;
	let isHeld = false;
	cache.modify<{ timeSheetEntries: { nodes: readonly Reference[] } }>({
		id,
		optimistic: true,
		fields: {
			timeSheetEntries(entries) {
				isHeld = true;
				const { nodes } = entries as { nodes: readonly Reference[] };
				if (nodes.some(({ __ref }) => __ref === ref.__ref)) return entries;
				return { ...entries, nodes: [...nodes, ref] } as never;
			},
		},
	});
	const isVisitHeld = cache.readFragment({ id, fragment: VISIT_EXISTS, optimistic: true });
	if (isHeld || !isVisitHeld) return;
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

const VISIT_EXISTS = gql`
	fragment VisitExists on Visit {
		id
	}
`;

export function updateCacheAfterVisitTimerStop({
	mutationData,
	visit,
	...place
}: Place & {
	mutationData: Answer<VisitStopTimerMutation>;
	/** The visit as the phone knew it when the timer was stopped. */
	visit?: KnownVisit;
}): void {
	const { userErrors, startedTimer, stoppedTimer } = mutationData.data?.visitStopTimer ?? {};
	if (isRefused(userErrors)) return;
	if (stoppedTimer) showStopped(place, stoppedTimer, visit);
	// The user is clocked in, so time outside visits is tracked again.
	if (startedTimer && !startedTimer.visit) showStarted(place, { ...startedTimer, visit: null });
}
