import { useCallback, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useAccountContext } from "@/providers/Account";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { toOutgoingDate } from "@/utils/format";
import { createListeners } from "@/utils/listeners";
import { useLatest } from "@/utils/useLatest";
import type { SchedulingBottomSheetHandle } from "../ScheduleAppointmentsBottomSheet";

interface SlotPosition {
	/** Hours since midnight; -1 if none is pressed. */
	index: number;
	/** The index of its column. */
	column: number;
}

/** The pressed slot, outside the grid's state: a touch must not rerender a day. */
export interface PressedSlot {
	readonly value: SlotPosition;
	subscribe(listener: () => void): () => void;
}

function createPressedSlot() {
	const { subscribe, notify } = createListeners();
	return {
		value: { index: -1, column: 0 } as SlotPosition,
		subscribe,
		set(value: SlotPosition) {
			this.value = value;
			notify();
		},
	};
}

/** The instant of that hour on the shown day, in the account's time zone. */
export function getSlotStart(date: Date, index: number, timeZone: string): Date {
	const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
	return toOutgoingDate(timeZone)(new Date(year, month, day, Math.floor(index), (index % 1) * 60));
}

interface DayViewGridOptions {
	currentDate: Date;
	/** The members whose columns are shown. */
	assignedUsers: readonly ScheduleMember[];
}

/** What all pages with hours share: the pressed slot, the sheet that it opens, and their height. */
export function useGridPage() {
	const [slot] = useState(createPressedSlot);
	const [containerHeight, setContainerHeight] = useState(0);
	const bottomSheetRef = useRef<SchedulingBottomSheetHandle>({
		open: () => undefined,
		close: () => undefined,
	});
	const onPageLayout = useCallback(
		({ nativeEvent }: LayoutChangeEvent) => setContainerHeight(nativeEvent.layout.height),
		[],
	);
	return { slot, bottomSheetRef, containerHeight, onPageLayout };
}

/** One day of several members side by side. */
export function useDayViewGrid(grid: DayViewGridOptions) {
	const timeZone = useAccountContext().account.timezone.name;
	const page = useGridPage();
	const { slot, bottomSheetRef } = page;
	const latestGridRef = useLatest({ ...grid, timeZone });
	const onPressScheduleGrid = useCallback(
		(index: number, memberIndex: number, showName = false) => {
			slot.set({ index, column: memberIndex });
			const { currentDate, assignedUsers, timeZone } = latestGridRef.current;
			const user = assignedUsers[memberIndex];
			if (index < 0 || !user) return;
			const date = getSlotStart(currentDate, index, timeZone);
			bottomSheetRef.current.open({ date, anytime: false, users: [user], showName });
		},
		[slot, bottomSheetRef],
	);
	return { ...page, onPressScheduleGrid };
}
