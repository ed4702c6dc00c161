import { useCallback } from "react";
import { useRecordSelectedDateOffsetFromToday } from "@/providers/ScheduleStore";
import { useSetSessionStore } from "@/providers/SessionStore";

/** Selects a day for all screens, but only after the pressed day has been rerendered. */
export function useOnSelectDate(): (date: Date) => void {
	const set = useSetSessionStore();
	const record = useRecordSelectedDateOffsetFromToday({ source: "miniweek" });
	return useCallback(
		(date) => {
			setTimeout(() => {
				// Always a new object, so that a press on the selected day loads it again if it never arrived.
				set((state) => ({ ...state, selectedDate: new Date(date) }));
				record(date);
			}, 0);
		},
		[set, record],
	);
}
