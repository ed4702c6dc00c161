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
import { readClockState, readLastClockedInTime, useIsClockedIn } from "@/providers/SessionStore";
import { correctedNow, isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import type { TimesheetEntry } from "../utils/mapTimesheetEntries";
import { useTimesheetEntries } from "./useTimesheetEntries";

const noEntries: TimesheetEntry[] = [];

/**
 * Yesterday's entries, if today's first one began yesterday: only they tell whether that shift began with a clock-in.
 * Undefined until the service has answered with all of them.
 */
function useYesterdaysEntries(firstStartAt = "", dayStart: string): TimesheetEntry[] | undefined {
	const hasBegunYesterday = Date.parse(firstStartAt) < Date.parse(dayStart);
	const { timesheetEntries, isWholeDay, isRefreshing } = useTimesheetEntries({
		activeOnDate: subDays(useToday(), 1),
		currentUserOnly: true,
		fetchPolicy: "cache-and-network",
		skip: !hasBegunYesterday,
	});
	if (!hasBegunYesterday) return noEntries;
	return isWholeDay && !isRefreshing ? timesheetEntries : undefined;
}

/** The signed-in user's entries of today. At most one is running. */
export function useRunningTimers() {
	const today = useTimesheetEntries({ currentUserOnly: true, fetchPolicy: "cache-first" });
	const { timesheetEntries, hasRunningTimers, isWholeDay, dayStart, refetch, isRefreshing } = today;
	const [, setIsClockedIn] = useIsClockedIn();
	const yesterdaysEntries = useYesterdaysEntries(timesheetEntries[0]?.startAt, dayStart);

	const isWriteWaiting = useIsWriteWaiting(TIMER_MUTATION_SERIALIZATION_KEY);
	const refusedWriteCount = useRefusedWriteCount(TIMER_MUTATION_SERIALIZATION_KEY);

	const latestRefetchRef = useLatest(refetch);
	// While the phone was locked, the app received no changes made elsewhere.
	useOnAppActiveState(() => void (isDeviceOnline() && latestRefetchRef.current()));
	// After a restart, the cache only holds entries that wait to be sent, so the whole day is fetched.
	const isDayIncomplete = today.isCached && !today.isFetched;
	useEffect(() => {
		if (isDayIncomplete) void latestRefetchRef.current();
	}, [isDayIncomplete]);

	// After a refusal, the cached day is out of date: the office may have stopped a timer that still runs here.
	useEffect(() => {
		if (refusedWriteCount) void latestRefetchRef.current();
	}, [refusedWriteCount]);

	// Updates the clocked-in state from the service's entries, since the user may have clocked in or out on another
	// device. While a write is waiting, this phone's state is newer.
	useEffect(() => {
		if (isWriteWaiting || isRefreshing) return;
		const updateClockedInState = () => {
			const runningEntry = timesheetEntries.find(({ ticking }) => ticking);
			if (runningEntry && !runningEntry.visit) return setIsClockedIn(true, runningEntry.startAt);
			// Only if the shown day is the account's current one. On a phone in another time zone it may not be.
			const isCurrentDay = isWithinInterval(correctedNow(), {
				start: dayStart,
				end: addDays(dayStart, 1),
			});
			if (!isWholeDay || !yesterdaysEntries || !isCurrentDay) return;
			// An entry that ran past midnight is in both lists, which makes no difference here.
			const entries = mergeTaps([...yesterdaysEntries, ...timesheetEntries]);
			const { clockedOutAt } = readClockState();
			const clockedInAt = clockedInSince(
				+correctedNow(),
				entries,
				readLastClockedInTime(),
				clockedOutAt,
			);
			const isClockedIn = runningEntry !== undefined && clockedInAt > 0;
			setIsClockedIn(isClockedIn, isClockedIn ? runningEntry.startAt : undefined);
		};
		// The list is updated a moment after the write has ended.
		const timer = setTimeout(updateClockedInState, 100);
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

	/** The entries are undefined until the phone or the service knows today's. */
	return { hasRunningTimers, timesheetEntries: today.isCached ? timesheetEntries : undefined };
}
