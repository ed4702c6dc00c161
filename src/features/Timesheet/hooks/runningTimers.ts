import { addDays, isWithinInterval } from "date-fns";
import { useEffect } from "react";
import { isWriteWaiting, TIMER_MUTATION_SERIALIZATION_KEY } from "@/graphql/offline";
import { useIsClockedIn } from "@/providers/SessionStore";
import { useTimesheetEntries } from "./useTimesheetEntries";

/** Whether one of the signed-in person's own clocks runs. */
export function useHasRunningTimers(): boolean {
	const { timesheetEntries, hasRunningTimers, isWholeDay, dayStart } = useTimesheetEntries({
		currentUserOnly: true,
		fetchPolicy: "cache-first",
	});
	const [, setIsClockedIn] = useIsClockedIn();

	// On another phone or in the browser he may have clocked in or out meanwhile. While a write waits, this
	// phone knows better than the service.
	useEffect(() => {
		if (isWriteWaiting(TIMER_MUTATION_SERIALIZATION_KEY)) return;
		const running = timesheetEntries.find(({ ticking }) => ticking);
		if (running && !running.visit) setIsClockedIn(true);
		// On a phone in another zone the day that it shows may not be the one in which the account is now.
		const isNow = isWithinInterval(Date.now(), { start: dayStart, end: addDays(dayStart, 1) });
		if (!running && isWholeDay && isNow) setIsClockedIn(false);
	}, [timesheetEntries, isWholeDay, dayStart, setIsClockedIn]);

	return hasRunningTimers;
}
