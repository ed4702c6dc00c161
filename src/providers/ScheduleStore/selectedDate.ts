import { useRoute } from "@react-navigation/native";
import { differenceInCalendarDays } from "date-fns";
import { useCallback, useContext, useState } from "react";
import { SCHEDULE_ROUTE } from "@/navigation/routes";
import { useSelectedDate, useSetSessionStore } from "@/providers/SessionStore";
import { recordEvent } from "@/utils/analytics";
import { accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";
import { startProfilingFlow } from "@/utils/profiling";
import { ScrollSyncContext } from "./ScrollSyncContext";
import { useScheduleStoreSafe } from "./scheduleStore";

type Source = "todayButton" | "calendarDatePicker" | "miniweek";

/** Reports to analytics that a day was selected on the schedule, not on the timesheet's identical controls. */
export function useRecordSelectedDateOffsetFromToday({
	source,
}: {
	source: Source;
}): (date: Date) => void {
	const isInSchedule = useRoute().name === SCHEDULE_ROUTE;
	const [state] = useScheduleStoreSafe();
	const view = state?.selectedView;
	return useCallback(
		(date) => {
			if (!isInSchedule) return;
			recordEvent({
				name: "Scheduled Date Selection",
				customAttributes: {
					source,
					offset: String(differenceInCalendarDays(date, accountToday(getAccountTimeZone()))),
					schedule_view: view,
				},
				sendToAmplitude: true,
				sendToFirebase: false,
			});
		},
		[isInSchedule, source, view],
	);
}

export function useSelectToday(): () => void {
	const setStore = useSetSessionStore();
	const { resetScrollPosition } = useContext(ScrollSyncContext);
	const recordSelection = useRecordSelectedDateOffsetFromToday({ source: "todayButton" });
	return useCallback(() => {
		startProfilingFlow("SCHEDULE_SELECT_DATE");
		resetScrollPosition();
		const today = accountToday(getAccountTimeZone());
		// Always sets a new object, so that screens refresh even if today was already selected.
		setStore((state) => ({ ...state, selectedDate: today }));
		recordSelection(today);
	}, [setStore, resetScrollPosition, recordSelection]);
}

/** The selected day. While `isActive` is false, it stays the same. */
export function useSelectedDateWithPause(isActive: boolean): [Date, (date: Date) => void] {
	const [selectedDate] = useSelectedDate();
	const setStore = useSetSessionStore();
	const [visibleDate, setVisibleDate] = useState(selectedDate);
	// Set during rendering, so that the old day is never visible.
	if (isActive && +visibleDate !== +selectedDate) setVisibleDate(selectedDate);
	const setSelectedDate = useCallback(
		(date: Date) => setStore((state) => ({ ...state, selectedDate: date })),
		[setStore],
	);
	return [visibleDate, setSelectedDate];
}
