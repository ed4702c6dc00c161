import { useIsFocused } from "@react-navigation/native";
import { useEffect, useMemo, useRef, useState } from "react";
import { useMissedEvents } from "@/graphql/clients";
import { useAccountContext } from "@/providers/Account";
import { useSelectedDate } from "@/providers/SessionStore";
import { accountDay } from "@/utils/format";
import { mapTimesheetEntries, type TimesheetEntry } from "../utils/mapTimesheetEntries";
import { useTimesheetEntries } from "./useTimesheetEntries";

/** The signed-in user's entries of the selected day, newest first. */
export function useTimesheet() {
	const [selectedDate] = useSelectedDate();
	const { timezone } = useAccountContext().account;
	const isFocused = useIsFocused();
	const [error, setError] = useState<Error>();
	const dayQuery = useTimesheetEntries({
		activeOnDate: selectedDate,
		currentUserOnly: true,
		fetchPolicy: "cache-and-network",
		skip: !isFocused,
		onCompleted: () => setError(undefined),
	});
	useEffect(() => setError(isFocused ? dayQuery.error : undefined), [dayQuery.error, isFocused]);
	useMissedEvents(() => {
		if (isFocused) return dayQuery.refetch();
	});

	const timesheetEntries = useMemo(() => {
		const { startAt, endAt } = accountDay(timezone.name, selectedDate);
		const isInDay = (entry: TimesheetEntry) => {
			if (entry.ticking) return true;
			const start = Date.parse(entry.startAt);
			// An entry that ends at midnight isn't on the next day, but one without a duration is on its day.
			const lastMoment = Math.max(start, start + entry.finalDuration * 1000 - 1);
			return start <= +endAt && lastMoment >= +startAt;
		};
		return mapTimesheetEntries({
			dateInView: selectedDate,
			timezone: timezone.name,
			// An edited entry may have moved to another day, but still be in this day's cached list.
			timesheetEntries: dayQuery.timesheetEntries.filter(isInDay).reverse(),
		});
	}, [dayQuery.timesheetEntries, selectedDate, timezone.name]);
	// A hidden screen keeps its entries, and so its scroll position.
	const day = { timesheetEntries, isFetched: dayQuery.isFetched };
	const visibleDay = useRef(day);
	if (isFocused) visibleDay.current = day;

	return {
		...visibleDay.current,
		hasRunningTimers: visibleDay.current.timesheetEntries.some(({ ticking }) => ticking),
		isLoading: dayQuery.loading,
		error,
		refetch: dayQuery.refetch,
		nextPage: dayQuery.nextPage,
		isLoadingNextPage: dayQuery.isLoadingNextPage,
		isRefreshing: dayQuery.isRefreshing,
	};
}
