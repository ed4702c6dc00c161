import type { ApolloCache } from "@apollo/client";
import { addDays } from "date-fns";
import { DayEntryFragment } from "../documents/timeSheets";
import { isListFetched, type ListedEntry, ownDayListId, readEntries } from "./timeSheetLists";

export interface TimesheetCache {
	cache: ApolloCache;
	/** The account's time zone. */
	timezone: string;
}

/** The signed-in user's entry that runs at a time, of one visit or of any. */
export function findRunningEntry(timesheet: TimesheetCache, at: string, visitId?: string) {
	const { cache } = timesheet;
	// An entry that started while the phone's clock was ahead starts in the future.
	const tomorrow = addDays(at, 1).toISOString();
	const runningEntry =
		runningEntries(timesheet, at, visitId)[0] ?? runningEntries(timesheet, tomorrow, visitId)[0];
	return (
		runningEntry &&
		cache.readFragment({
			fragment: DayEntryFragment,
			fragmentName: "DayEntry",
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
	const today = ownDayListId(timezone, new Date(at));
	const dayBefore = ownDayListId(timezone, new Date(at), 1);
	const lists = isListFetched(cache, today) ? [today] : [today, dayBefore];
	return lists.flatMap((list) => readEntries(cache, list) ?? []);
}

/** The signed-in user's entries that run at a time, of one visit or of any. */
export function runningEntries(
	timesheet: TimesheetCache,
	at: string,
	visitId?: string,
): ListedEntry[] {
	const entries = entriesAround(timesheet, at);
	return entries.filter(
		(entry, index) =>
			entry.ticking &&
			entry.startAt <= at &&
			(!visitId || entry.visitId === visitId) &&
			entries.findIndex(({ ref }) => ref.__ref === entry.ref.__ref) === index,
	);
}
