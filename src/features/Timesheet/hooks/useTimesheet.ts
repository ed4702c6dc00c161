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
	const day = useTimesheetEntries({
		activeOnDate: selectedDate,
		currentUserOnly: true,
		fetchPolicy: "cache-and-network",
		skip: !isFocused,
		onCompleted: () => setError(undefined),
	});
	useEffect(() => setError(isFocused ? day.error : undefined), [day.error, isFocused]);
	useMissedEvents(() => isFocused && day.refetch());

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
			timesheetEntries: day.timesheetEntries.filter(isInDay).reverse(),
		});
	}, [day.timesheetEntries, selectedDate, timezone.name]);
	// A hidden screen keeps its entries, and so its scroll position.
	const shown = useRef({ timesheetEntries, isAnswered: day.isAnswered });
	if (isFocused) shown.current = { timesheetEntries, isAnswered: day.isAnswered };

	return {
		...shown.current,
		hasRunningTimers: shown.current.timesheetEntries.some(({ ticking }) => ticking),
		isLoading: day.loading,
		error,
		refetch: day.refetch,
		nextPage: day.nextPage,
		isLoadingNextPage: day.isLoadingNextPage,
		isRefreshing: day.isRefreshing,
	};
}
