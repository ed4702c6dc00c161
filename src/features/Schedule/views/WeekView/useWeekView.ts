import { useCallback } from "react";
import { useAccountContext } from "@/providers/Account";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { useLatest } from "@/utils/useLatest";
import { slotInstant, useGridPage } from "../../components/DayGrid";
import type { MultiDayScheduleEntry } from "../../utils/buildMultiDaySchedule";
import { useDayView } from "../DayView/useDayView";

/** What the days share: the pressed slot with its sheet, and whether the work without a time is unfolded. */
export function useWeekView(
	schedule: readonly MultiDayScheduleEntry[],
	selectedAssignedUsers: readonly ScheduleMember[],
) {
	const timeZone = useAccountContext().account.timezone.name;
	const page = useGridPage();
	const { slot, bottomSheetRef } = page;
	// Always the same function: an answer doesn't draw the free half hours again.
	const latest = useLatest({ schedule, selectedAssignedUsers, timeZone });
	const onPressScheduleGrid = useCallback(
		(index: number, column: number) => {
			slot.set({ index, column });
			const { schedule, selectedAssignedUsers: users, timeZone } = latest.current;
			const day = schedule[column];
			if (index < 0 || !day) return;
			bottomSheetRef.current.open({
				date: slotInstant(day.date, index, timeZone),
				anytime: false,
				// Of several nobody knows who is meant.
				users: users.length > 1 ? [] : [...users],
			});
		},
		[slot, bottomSheetRef],
	);
	return { ...page, ...useDayView(), onPressScheduleGrid };
}
