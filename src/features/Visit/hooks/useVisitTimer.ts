import { useCallback, useMemo } from "react";
import { useHasRunningTimers, useStopVisitTimer } from "@/features/Timesheet";
import { useEncodedUserId } from "@/providers/User";
import { useLatest } from "@/utils/useLatest";
import { useStartVisitTimer } from "./useStartVisitTimer";
import type { Visit } from "./useVisitQuery";

type TimeSheetEntry = Visit["timeSheetEntries"]["nodes"][number];

/** Somebody's latest time on a visit; of two that began at once, the one with more time behind it. */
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
	/** The signed-in person's latest time on the visit, which may still run. */
	timesheetEntry: TimeSheetEntry | undefined;
	startTimer: (startAt: Date) => void;
	/** Does nothing while none runs. */
	stopTimer: (stopAt: Date) => void;
}

/** The signed-in person's timer on a visit. What the service refuses, the app tells by itself. */
export function useVisitTimer(visit: Pick<Visit, "id" | "timeSheetEntries">): VisitTimer {
	const userId = useEncodedUserId();
	// It holds the day's list: without it a timer that starts elsewhere wouldn't end this one here. And it
	// knows who was clocked in from the office, whose day goes on after the visit.
	useHasRunningTimers();
	const start = useStartVisitTimer(visit.id);
	const { stopTimer: stop } = useStopVisitTimer();
	const timesheetEntry = useMemo(
		() => lastTimeSheetEntryForUser(visit.timeSheetEntries.nodes, userId),
		[visit.timeSheetEntries.nodes, userId],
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
