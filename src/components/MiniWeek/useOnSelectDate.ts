import { useCallback } from "react";
import { useRecordSelectedDateOffsetFromToday } from "@/providers/ScheduleStore";
import { useSetSessionStore } from "@/providers/SessionStore";

/** Chooses a day for all screens, in the next turn: the pressed day shows it before they are drawn. */
export function useOnSelectDate(): (date: Date) => void {
	const set = useSetSessionStore();
	const record = useRecordSelectedDateOffsetFromToday({ source: "miniweek" });
	return useCallback(
		(date) => {
			setTimeout(() => {
				// Always a new value: a press on the shown day asks for it again if it never came.
				set((state) => ({ ...state, selectedDate: new Date(date) }));
				record(date);
			}, 0);
		},
		[set, record],
	);
}
