import { useEffect, useMemo, useRef, useState } from "react";
import { useTimesheetEntries } from "@/features/Timesheet";
import { useAuthorize } from "@/providers/Authorization";
import { useOnMount } from "@/tessaline";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import type { TickingTimer } from "./appointmentStatus";

type Timesheet = ReturnType<typeof useTimesheetEntries>;

/** The running timers. With many members at work, they may be on any page of the day's entries. */
export function useTickingTimers(isFocused: boolean) {
	const { can } = useAuthorize();
	const [error, setError] = useState<Error>();
	const timesheet = useTimesheetEntries({
		currentUserOnly: !can("manageTimer"),
		fetchPolicy: "cache-first",
		skip: !isFocused,
		onCompleted: () => setError(undefined),
	});
	useEffect(() => setError(timesheet.error), [timesheet.error]);
	// The cached entries are as old as the last visit to this screen.
	useOnMount(() => {
		if (timesheet.isCached) void timesheet.refetch();
	});
	useRemainingPages(timesheet);
	const timers = useLastTimers(timesheet);
	return { timers, error, refetch: timesheet.refetch };
}

/** Fetches the day's further pages, one after the other. */
function useRemainingPages(timesheet: Timesheet): void {
	const hasMore = timesheet.isFetched && !timesheet.isWholeDay && !timesheet.isRefreshing;
	const latestTimesheetRef = useLatest({ ...timesheet, hasMore });
	useEffect(() => {
		if (!hasMore) return;
		let isCurrent = true;
		const fetchRemainingPages = async () => {
			while (isCurrent && latestTimesheetRef.current.hasMore) {
				const { timers, nextPage } = latestTimesheetRef.current;
				await nextPage();
				// A page reaches the list a moment later. A failed one is fetched with the next refresh.
				await pause(50);
				if (latestTimesheetRef.current.timers === timers) return;
			}
		};
		void fetchRemainingPages();
		return () => {
			isCurrent = false;
		};
	}, [hasMore]);
}

/** The timers of the last complete day: while it is refetched, page by page, the previous timers stay. */
function useLastTimers({ dayStart, timers, isWholeDay }: Timesheet): TickingTimer[] {
	const lastDay = useRef<{ dayStart: string; timers: TickingTimer[]; isWholeDay: boolean }>({
		dayStart,
		timers: [],
		isWholeDay: false,
	});
	const isNewDay = lastDay.current.dayStart !== dayStart;
	if (timers && (isWholeDay || isNewDay || !lastDay.current.isWholeDay))
		lastDay.current = { dayStart, timers, isWholeDay };
	const timersJson = JSON.stringify(lastDay.current.timers);
	// Most entries don't change the running timers. Then the list stays the same object, and nothing rerenders.
	return useMemo(() => JSON.parse(timersJson) as TickingTimer[], [timersJson]);
}
