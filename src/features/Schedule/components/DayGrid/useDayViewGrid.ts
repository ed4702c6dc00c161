import { useCallback } from "react";
import { useAccountContext } from "@/providers/Account";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { useLatest } from "@/utils/useLatest";
import { getSlotStart, NO_SLOT } from "./pressedSlot";
import { useGridPage } from "./useGridPage";

interface DayViewGridOptions {
	currentDate: Date;
	/** The members whose columns are shown. */
	assignedUsers: readonly ScheduleMember[];
	/** Whether the sheet for new work names the member whose column was pressed. */
	showName?: boolean;
}

/** One day of several members side by side. */
export function useDayViewGrid(options: DayViewGridOptions) {
	const timeZone = useAccountContext().account.timezone.name;
	const page = useGridPage();
	const { slot, bottomSheetRef } = page;
	const latestOptionsRef = useLatest({ ...options, timeZone });
	const onPressScheduleGrid = useCallback(
		(index: number, memberIndex: number) => {
			slot.set({ index, column: memberIndex });
			const { currentDate, assignedUsers, showName = false, timeZone } = latestOptionsRef.current;
			const user = assignedUsers[memberIndex];
			if (index === NO_SLOT || !user) return;
			const date = getSlotStart(currentDate, index, timeZone);
			bottomSheetRef.current.open({ date, anytime: false, users: [user], showName });
		},
		[slot, bottomSheetRef],
	);
	return { ...page, onPressScheduleGrid };
}
