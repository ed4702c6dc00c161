import { addDays, isWithinInterval, subDays } from "date-fns";
import { useEffect } from "react";
import {
	clockedInSince,
	mergeTaps,
	TIMER_MUTATION_SERIALIZATION_KEY,
	useIsWriteWaiting,
	useRefusedWriteCount,
} from "@/graphql/offline";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useToday } from "@/providers/Account";
import { readClockState, readKnownClockInAt, useIsClockedIn } from "@/providers/SessionStore";
import { correctedNow, isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import type { TimesheetEntry } from "../utils/mapTimesheetEntries";
import { useTimesheetEntries } from "./useTimesheetEntries";

type TodaysEntries = ReturnType<typeof useTimesheetEntries>;

const noEntries: TimesheetEntry[] = [];

/** The list of entries is updated this soon after a write has ended. */
const LIST_UPDATE_MS = 100;

/**
 * Yesterday's entries, if today's first one began yesterday: only they tell whether that shift began with a clock-in.
 * Undefined until the service has returned all of them.
 */
function useYesterdaysEntries(
	firstStartAt: string | undefined,
	dayStart: string,
): TimesheetEntry[] | undefined {
	const today = useToday();
	const hasBegunYesterday =
		firstStartAt !== undefined && Date.parse(firstStartAt) < Date.parse(dayStart);
	const { timesheetEntries, isWholeDay, isRefreshing } = useTimesheetEntries({
		activeOnDate: subDays(today, 1),
		currentUserOnly: true,
		fetchPolicy: "cache-and-network",
		skip: !hasBegunYesterday,
	});
	if (!hasBegunYesterday) return noEntries;
	return isWholeDay && !isRefreshing ? timesheetEntries : undefined;
}

/** Refetches today's entries when the phone may have missed changes. */
function useRefetchWhenOutdated({ isCached, isFetched, refetch }: TodaysEntries): void {
	const refusedWriteCount = useRefusedWriteCount(TIMER_MUTATION_SERIALIZATION_KEY);
	const latestRefetchRef = useLatest(refetch);

	// While the phone was locked, the app received no changes made elsewhere.
	useOnAppActiveState(() => {
		if (isDeviceOnline()) void latestRefetchRef.current();
	});

	// After a restart, the cache only holds entries that wait to be sent, so the whole day is fetched.
	const isDayIncomplete = isCached && !isFetched;
	useEffect(() => {
		if (isDayIncomplete) void latestRefetchRef.current();
	}, [isDayIncomplete]);

	// After a refusal, the cached day is out of date: the office may have stopped a timer that still runs here.
	useEffect(() => {
		if (refusedWriteCount) void latestRefetchRef.current();
	}, [refusedWriteCount]);
}

/**
 * Updates the clocked-in state from the service's entries, since the user may have clocked in or out on another device.
 * While a write is waiting, this phone's state is newer.
 */
function useClockedInStateUpdate(
	{ timesheetEntries, dayStart, isWholeDay, isRefreshing }: TodaysEntries,
	yesterdaysEntries: TimesheetEntry[] | undefined,
): void {
	const [, setIsClockedIn] = useIsClockedIn();
	const isWriteWaiting = useIsWriteWaiting(TIMER_MUTATION_SERIALIZATION_KEY);
	useEffect(() => {
		if (isWriteWaiting || isRefreshing) return;
		const updateClockedInState = () => {
			const runningEntry = timesheetEntries.find(({ ticking }) => ticking);
			if (runningEntry && !runningEntry.visit) {
				setIsClockedIn(true, runningEntry.startAt);
				return;
			}
			const now = correctedNow();
			// On a phone in another time zone, the loaded day may not be the account's current one.
			const isCurrentDay = isWithinInterval(now, { start: dayStart, end: addDays(dayStart, 1) });
			if (!isWholeDay || !yesterdaysEntries || !isCurrentDay) return;
			// An entry that ran past midnight is in both lists, which makes no difference here.
			const entries = mergeTaps([...yesterdaysEntries, ...timesheetEntries]);
			const { clockedOutAt } = readClockState();
			const knownClockInAt = readKnownClockInAt();
			const clockedInAt = clockedInSince(+now, entries, { knownClockInAt, clockedOutAt });
			if (runningEntry && clockedInAt > 0) setIsClockedIn(true, runningEntry.startAt);
			else setIsClockedIn(false);
		};
		const timer = setTimeout(updateClockedInState, LIST_UPDATE_MS);
		return () => clearTimeout(timer);
	}, [
		isWriteWaiting,
		isRefreshing,
		timesheetEntries,
		yesterdaysEntries,
		isWholeDay,
		dayStart,
		setIsClockedIn,
	]);
}

/** The signed-in user's entries of today. At most one is running. */
export function useRunningTimers() {
	const today = useTimesheetEntries({ currentUserOnly: true, fetchPolicy: "cache-first" });
	const { timesheetEntries, hasRunningTimers, isCached, dayStart } = today;
	const yesterdaysEntries = useYesterdaysEntries(timesheetEntries[0]?.startAt, dayStart);
	useRefetchWhenOutdated(today);
	useClockedInStateUpdate(today, yesterdaysEntries);

	/** The entries are undefined until the phone or the service knows today's. */
	return { hasRunningTimers, timesheetEntries: isCached ? timesheetEntries : undefined };
}
