import { addDays, isWithinInterval } from "date-fns";
import { useEffect } from "react";
import {
	TIMER_MUTATION_SERIALIZATION_KEY,
	useIsWriteWaiting,
	useRefusedCount,
} from "@/graphql/offline";
import { useIsClockedIn } from "@/providers/SessionStore";
import { useLatest } from "@/utils/useLatest";
import { useTimerNotifications } from "./useTimerNotifications";
import { useTimesheetEntries } from "./useTimesheetEntries";

/** Whether one of the signed-in person's own clocks runs. */
export function useHasRunningTimers(): boolean {
	const today = useTimesheetEntries({
		currentUserOnly: true,
		// After a restart the phone shows what waits before it knows the day.
		fetchPolicy: "cache-and-network",
	});
	const { timesheetEntries, hasRunningTimers, isWholeDay, dayStart, refetch, isRefreshing } = today;
	useTimerNotifications({ timesheetEntries: today.isKnown ? timesheetEntries : undefined });
	const [, setIsClockedIn] = useIsClockedIn();

	const isWaiting = useIsWriteWaiting(TIMER_MUTATION_SERIALIZATION_KEY);
	const refused = useRefusedCount(TIMER_MUTATION_SERIALIZATION_KEY);

	// What the service refuses didn't fit its day, so the phone shows another one: perhaps the office has
	// stopped a clock that still runs here.
	const latestRefetch = useLatest(refetch);
	useEffect(() => {
		if (refused) void latestRefetch.current();
	}, [refused]);

	// On another phone or in the browser he may have clocked in or out meanwhile, or the service has
	// refused it. While a write waits, this phone knows better than the service.
	useEffect(() => {
		if (isWaiting || isRefreshing) return;
		const follow = () => {
			const running = timesheetEntries.find(({ ticking }) => ticking);
			// Behind a running visit the time outside visits may go on.
			if (running && !running.visit) setIsClockedIn(true);
			// On a phone in another zone the day that it shows may not be the one in which the account is now.
			const isNow = isWithinInterval(Date.now(), { start: dayStart, end: addDays(dayStart, 1) });
			if (!running && isWholeDay && isNow) setIsClockedIn(false);
		};
		// The list hears of an answer a moment after the write has ended.
		const timer = setTimeout(follow, 100);
		return () => clearTimeout(timer);
	}, [isWaiting, isRefreshing, timesheetEntries, isWholeDay, dayStart, setIsClockedIn]);

	return hasRunningTimers;
}
