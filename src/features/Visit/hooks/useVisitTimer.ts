import { useCallback, useMemo } from "react";
import { useRunningTimers, useStopVisitTimer } from "@/features/Timesheet";
import { useEncodedUserId } from "@/providers/User";
import { useLatest } from "@/utils/useLatest";
import { useStartVisitTimer } from "./useStartVisitTimer";
import type { Visit } from "./useVisitQuery";

type TimeSheetEntry = Visit["timeSheetEntries"]["nodes"][number];

/** A user's latest entry for a visit. If two started at the same time, the longer one. */
export function lastTimeSheetEntryForUser(
	entries: readonly TimeSheetEntry[],
	userId: string | undefined,
): TimeSheetEntry | undefined {
	const own = entries.filter(({ user }) => user.id === userId);
	return own.sort(
		(one, other) =>
			Date.parse(other.startAt) - Date.parse(one.startAt) ||
			other.visitDurationTotal - one.visitDurationTotal,
	)[0];
}

export interface VisitTimer {
	/** The signed-in user's latest entry for the visit, which may still be running. */
	timesheetEntry: TimeSheetEntry | undefined;
	startTimer: (startAt: Date) => void;
	/** Does nothing if no timer is running. */
	stopTimer: (stopAt: Date) => void;
}

/** The signed-in user's timer on a visit. Refusals are reported by the queue of writes. */
export function useVisitTimer(visit: Pick<Visit, "id" | "timeSheetEntries">): VisitTimer {
	const userId = useEncodedUserId();
	// Fetches the day's entries. A timer that was started elsewhere has stopped this one, and the office may have
	// clocked the user in.
	const { timesheetEntries } = useRunningTimers();
	const start = useStartVisitTimer(visit.id);
	const { stopTimer: stop } = useStopVisitTimer();
	const running = timesheetEntries?.find((one) => one.ticking && one.visit?.id === visit.id);
	// Offline, the visit may be an older copy than the day, without a timer that started at its place.
	const timesheetEntry = useMemo(
		() => running ?? lastTimeSheetEntryForUser(visit.timeSheetEntries.nodes, userId),
		[running, visit.timeSheetEntries.nodes, userId],
	);
	const latest = useLatest({ visit, start, stop, timesheetEntry });

	const startTimer = useCallback((startAt: Date) => {
		const { start, timesheetEntry } = latest.current;
		start({ startAt, lastTimeSheetEntryForVisit: timesheetEntry });
	}, []);
	const stopTimer = useCallback((stopAt: Date) => {
		const { visit, stop, timesheetEntry } = latest.current;
		if (timesheetEntry?.ticking)
			stop({ visitId: visit.id, stopAt, currentTimeSheetEntry: timesheetEntry });
	}, []);
	return useMemo(
		() => ({ timesheetEntry, startTimer, stopTimer }),
		[timesheetEntry, startTimer, stopTimer],
	);
}
