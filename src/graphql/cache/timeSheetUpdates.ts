import type { ApolloCache, Reference } from "@apollo/client";
import { correctedNow } from "@/utils/network";
import type {
	ClockInMutation,
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import { addToDayLists, addToList, addToVisit } from "./addTimeSheetEntry";
import { runningEntries, type TimesheetCache } from "./runningEntries";
import {
	everybodysDayListId,
	type ListedEntry,
	latestEntryListId,
	ownDayListId,
	readEntries,
	replaceEntries,
} from "./timeSheetLists";
import { type KnownVisit, type ReturnedEntry, writeTimeSheetEntry } from "./writeTimeSheetEntry";

/*
 * Cache updates for clocking in and out, and for visit timers. Each runs for the optimistic response, again whenever
 * an earlier write was answered, and for its own result. So it must have no other side effects. It finds entries by
 * time and visit, since temporary ids are gone once the service has answered.
 */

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
function stopEntry(
	cache: ApolloCache,
	{ ref, startAt, visitId }: ListedEntry,
	endAt: string,
): void {
	const seconds = secondsBetween(startAt, endAt);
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

function addStartedEntry(
	timesheet: TimesheetCache,
	entry: ReturnedEntry,
	rememberedVisit?: KnownVisit,
): Reference {
	const { cache, timezone } = timesheet;
	const { startAt } = entry;
	const ownListId = ownDayListId(timezone, new Date(startAt));
	const isSameEntry = (listedEntry: ListedEntry) =>
		listedEntry.ref.__ref === `TimeSheetEntry:${entry.id}` ||
		// The list may have been fetched between the entry's creation and this result.
		(listedEntry.startAt === startAt && listedEntry.visitId === entry.visit?.id);
	const ownEntries = readEntries(cache, ownListId);
	const existingEntry = ownEntries?.find(isSameEntry);
	if (existingEntry) {
		addToList(cache, everybodysDayListId(ownListId), { ref: existingEntry.ref, startAt });
		return existingEntry.ref;
	}

	if (entry.ticking)
		for (const otherEntry of runningEntries(timesheet, startAt))
			stopEntry(cache, otherEntry, startAt);
	const ref = writeTimeSheetEntry(cache, entry, rememberedVisit);
	const now = correctedNow();
	const isFromToday = ownListId === ownDayListId(timezone, now);
	if (isFromToday || ownEntries) addToDayLists(timesheet, new Date(startAt), { ref, startAt });
	// An entry of an earlier day is only in today's list while it runs.
	if (!isFromToday && entry.ticking) addToDayLists(timesheet, now, { ref, startAt });
	return ref;
}

function addStoppedEntry(
	timesheet: TimesheetCache,
	entry: ReturnedEntry,
	rememberedVisit?: KnownVisit,
): void {
	const { cache, timezone } = timesheet;
	const endAt = endOf(entry);
	const entriesToStop = runningEntries(timesheet, endAt, entry.visit?.id);
	for (const runningEntry of entriesToStop) stopEntry(cache, runningEntry, endAt);
	const ownEntries = readEntries(cache, ownDayListId(timezone, new Date(endAt)));
	const isListed = ownEntries?.some(({ ref }) => ref.__ref === `TimeSheetEntry:${entry.id}`);
	// If a running entry was ended above, that was this entry, perhaps with its temporary id.
	if (entriesToStop.length === 0 && !isListed) {
		const ref = writeTimeSheetEntry(cache, entry, rememberedVisit);
		addToDayLists(timesheet, new Date(endAt), { ref, startAt: entry.startAt });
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
