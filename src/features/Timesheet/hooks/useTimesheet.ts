import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useAccountContext } from "@/providers/Account";
import { useSelectedDate } from "@/providers/SessionStore";
import { mapTimesheetEntries } from "../utils/mapTimesheetEntries";
import { useTimesheetEntries } from "./useTimesheetEntries";

/** The signed-in person's time on the selected day, newest first. */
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

	return {
		timesheetEntries: mapTimesheetEntries({
			dateInView: selectedDate,
			timezone: timezone.name,
			timesheetEntries: [...day.timesheetEntries].reverse(),
		}),
		hasRunningTimers: day.hasRunningTimers,
		isLoading: day.loading,
		error,
		refetch: day.refetch,
		nextPage: day.nextPage,
		isLoadingNextPage: day.isLoadingNextPage,
		isRefreshing: day.isRefreshing,
	};
}
