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
	const entriesOfUser = entries.filter(({ user }) => user.id === userId);
	const [latestEntry] = entriesOfUser.sort(
		(one, other) =>
			Date.parse(other.startAt) - Date.parse(one.startAt) ||
			other.visitDurationTotal - one.visitDurationTotal,
	);
	return latestEntry;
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
	const startVisitTimer = useStartVisitTimer(visit.id);
	const { stopTimer: stopVisitTimer } = useStopVisitTimer();
	const runningEntry = timesheetEntries?.find(
		(entry) => entry.ticking && entry.visit?.id === visit.id,
	);
	// Offline, the stored copy of the visit may be older than the day's entries, and lack a timer that was started since,
	// for example when the user arrived.
	const timesheetEntry = useMemo(
		() => runningEntry ?? lastTimeSheetEntryForUser(visit.timeSheetEntries.nodes, userId),
		[runningEntry, visit.timeSheetEntries.nodes, userId],
	);
	const latestRef = useLatest({
		visitId: visit.id,
		timesheetEntry,
		startVisitTimer,
		stopVisitTimer,
	});

	const startTimer = useCallback((startAt: Date) => {
		const latest = latestRef.current;
		latest.startVisitTimer({ startAt, lastTimeSheetEntryForVisit: latest.timesheetEntry });
	}, []);
	const stopTimer = useCallback((stopAt: Date) => {
		const latest = latestRef.current;
		if (!latest.timesheetEntry?.ticking) return;
		latest.stopVisitTimer({
			visitId: latest.visitId,
			stopAt,
			currentTimeSheetEntry: latest.timesheetEntry,
		});
	}, []);
	return useMemo(
		() => ({ timesheetEntry, startTimer, stopTimer }),
		[timesheetEntry, startTimer, stopTimer],
	);
}
