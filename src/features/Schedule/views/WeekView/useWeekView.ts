import { useCallback } from "react";
import { useAccountContext } from "@/providers/Account";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { useLatest } from "@/utils/useLatest";
import { getSlotStart, NO_SLOT, useGridPage } from "../../components/DayGrid";
import type { MultiDayScheduleEntry } from "../../utils/buildMultiDaySchedule";
import { useDayView } from "../DayView/useDayView";

/** What the days share: the pressed slot with its sheet, and whether the work without a time is open. */
export function useWeekView(
	schedule: readonly MultiDayScheduleEntry[],
	selectedAssignedUsers: readonly ScheduleMember[],
) {
	const timeZone = useAccountContext().account.timezone.name;
	const page = useGridPage();
	const anytimeState = useDayView();
	const { slot, bottomSheetRef } = page;
	// A stable function, so that a response doesn't rerender the free half hours.
	const latestWeekRef = useLatest({ schedule, selectedAssignedUsers, timeZone });
	const onPressScheduleGrid = useCallback(
		(index: number, column: number) => {
			slot.set({ index, column });
			const { schedule, selectedAssignedUsers: users, timeZone } = latestWeekRef.current;
			const day = schedule[column];
			if (index === NO_SLOT || !day) return;
			bottomSheetRef.current.open({
				date: getSlotStart(day.date, index, timeZone),
				anytime: false,
				// With several members, none is preset.
				users: users.length > 1 ? [] : [...users],
			});
		},
		[slot, bottomSheetRef],
	);
	return { ...page, ...anytimeState, onPressScheduleGrid };
}
