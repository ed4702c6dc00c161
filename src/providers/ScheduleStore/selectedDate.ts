import { useRoute } from "@react-navigation/native";
import { differenceInCalendarDays } from "date-fns";
import { useCallback, useContext, useState } from "react";
import { SCHEDULE_ROUTE } from "@/navigation/routes";
import { useToday } from "@/providers/Account";
import { useSelectedDate, useSetSessionStore } from "@/providers/SessionStore";
import { recordEvent } from "@/utils/analytics";
import { startProfilingFlow } from "@/utils/profiling";
import { ScrollSyncContext } from "./ScrollSyncContext";
import { useScheduleStoreSafe } from "./scheduleStore";

type Source = "todayButton" | "calendarDatePicker" | "miniweek";

/** Records that somebody has chosen a day; the same controls in the timesheet record nothing. */
export function useRecordSelectedDateOffsetFromToday({
	source,
}: {
	source: Source;
}): (date: Date) => void {
	const isInSchedule = useRoute().name === SCHEDULE_ROUTE;
	const [state] = useScheduleStoreSafe();
	const view = state?.selectedView;
	const today = useToday();
	return useCallback(
		(date) => {
			if (!isInSchedule) return;
			recordEvent({
				name: "Scheduled Date Selection",
				customAttributes: {
					source,
					offset: String(differenceInCalendarDays(date, today)),
					schedule_view: view,
				},
				sendToAmplitude: true,
				sendToFirebase: false,
			});
		},
		[isInSchedule, source, view, today],
	);
}

export function useSelectToday(): () => void {
	const set = useSetSessionStore();
	const { resetScrollPosition } = useContext(ScrollSyncContext);
	const record = useRecordSelectedDateOffsetFromToday({ source: "todayButton" });
	const today = useToday();
	return useCallback(() => {
		startProfilingFlow("SCHEDULE_SELECT_DATE");
		resetScrollPosition();
		// Always a new value, so that the screens refresh even when today was selected already.
		set((state) => ({ ...state, selectedDate: new Date(today) }));
		record(today);
	}, [set, resetScrollPosition, record, today]);
}

/** The selected day as it was when the caller was last `active`. */
export function useSelectedDateWithPause(active: boolean): [Date, (date: Date) => void] {
	const [selectedDate] = useSelectedDate();
	const set = useSetSessionStore();
	const [held, setHeld] = useState(selectedDate);
	// While drawing, so that the old day never shows.
	if (active && +held !== +selectedDate) setHeld(selectedDate);
	const setSelectedDate = useCallback(
		(date: Date) => set((state) => ({ ...state, selectedDate: date })),
		[set],
	);
	return [held, setSelectedDate];
}
