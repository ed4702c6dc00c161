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
	useMissedEvents(() => isFocused && dayQuery.refetch());

	const timesheetEntries = useMemo(() => {
		const { startAt, endAt } = accountDay(timezone.name, selectedDate);
		const isInDay = ({ startAt: start, finalDuration, ticking }: TimesheetEntry) =>
			ticking ||
			(Date.parse(start) <= +endAt &&
				Math.max(Date.parse(start), Date.parse(start) + finalDuration * 1000 - 1) >= +startAt);
		return mapTimesheetEntries({
			dateInView: selectedDate,
			timezone: timezone.name,
			// An edited entry may have moved to another day, but still be in this day's cached list.
			timesheetEntries: dayQuery.timesheetEntries.filter(isInDay).reverse(),
		});
	}, [dayQuery.timesheetEntries, selectedDate, timezone.name]);
	// A hidden screen keeps its entries, and so its scroll position.
	const visibleDay = useRef({ timesheetEntries, isFetched: dayQuery.isFetched });
	if (isFocused) visibleDay.current = { timesheetEntries, isFetched: dayQuery.isFetched };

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
