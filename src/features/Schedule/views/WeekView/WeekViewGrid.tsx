/*
 * Draws the scrollable hour grid, with a column for each day, the current time indicator across
 * them and the bottom sheet for a pressed slot. The grid computes the column width and the day to
 * scroll to, then gives each column the shared slot and handlers. A press travels from
 * HoursColumn, which knows only the index, through DayColumn, which adds its column number, to the
 * parent's handler. Memoised components and stable callbacks keep unaffected columns from
 * rendering again.
 */
import { isSameDay } from "date-fns";
import { memo, type RefObject, useCallback } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { accountNow } from "@/hooks/useAccountMinute";
import { useAccountContext } from "@/providers/Account";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import {
	CurrentTimeIndicator,
	HoursColumn,
	HoursScroll,
	type IsInView,
	type PressedSlot,
	useScrollSync,
} from "../../components/DayGrid";
import {
	ScheduleAppointmentsBottomSheet,
	type SchedulingBottomSheetHandle,
} from "../../components/ScheduleAppointmentsBottomSheet";
import type { MultiDayScheduleEntry } from "../../utils/buildMultiDaySchedule";
import { SCHEDULE_GRID_FLEX_BASIS } from "../../utils/constants";
import type { ScheduledItem } from "../../utils/toScheduledItem";

interface Props {
	/** At least one. */
	schedule: readonly MultiDayScheduleEntry[];
	/**
	 * One object for all columns, which is why a pressed slot is described by both an index and a
	 * column.
	 */
	slot: PressedSlot;
	bottomSheetRef: RefObject<SchedulingBottomSheetHandle>;
	onScroll: () => void;
	onPressScheduledItem: (item: ScheduledItem) => void;
	onPressScheduleGrid: (index: number, column: number) => void;
}

/** The hours, and a column for each day. */
export const WeekViewGrid = memo(function WeekViewGrid({
	schedule,
	slot,
	bottomSheetRef,
	onScroll,
	onPressScheduledItem,
	onPressScheduleGrid,
}: Props) {
	const styles = useStyles();
	const { width } = useFreeSpace();
	// What the hours column leaves free is shared equally: 350 points make 50 for each of seven
	// days, or 70 for each of five. An empty schedule would divide by zero.
	const columnWidth = (width - SCHEDULE_GRID_FLEX_BASIS) / schedule.length;
	const [firstDay] = schedule;
	const initialDate = useInitialDate(schedule);
	// isInView goes to the columns, the rest to HoursScroll, so it is split off here.
	const { isInView, ...scrollSync } = useScrollSync(initialDate);
	// One scroll event serves two listeners: the screen's activity tracking and the synchronised
	// scroll position. Leaving out either call would cut that one off.
	const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
		onScroll();
		scrollSync.scrollHandler(event);
	};
	return (
		<>
			<HoursScroll
				testID="weekViewScroll"
				scrollSync={scrollSync}
				nestedScrollEnabled
				onScroll={handleScroll}
			>
				<View style={styles.days}>
					{firstDay ? <CurrentTimeIndicator date={firstDay.date} days={schedule.length} /> : null}
					{schedule.map((entry, column) => (
						<DayColumn
							key={entry.day}
							{...entry}
							column={column}
							width={columnWidth}
							slot={slot}
							isInView={isInView}
							onPressScheduledItem={onPressScheduledItem}
							onPressScheduleGrid={onPressScheduleGrid}
						/>
					))}
				</View>
			</HoursScroll>
			<ScheduleAppointmentsBottomSheet ref={bottomSheetRef} />
		</>
	);
});

/** Today, if it is among them, since its current hour counts. */
function useInitialDate(schedule: readonly MultiDayScheduleEntry[]): Date {
	const timeZone = useAccountContext().account.timezone.name;
	// Now in the account's time zone, which can be on another calendar day than the phone.
	const now = accountNow(timeZone);
	const today = schedule.find(({ date }) => isSameDay(date, now));
	// For a week from Monday 2 March, this gives Thursday's date if today is Thursday 5 March, and
	// Monday's if today lies outside the week. Only an empty schedule falls back to the present
	// moment.
	const initialDay = today ?? schedule[0];
	return initialDay?.date ?? now;
}

interface ColumnProps
	extends MultiDayScheduleEntry,
		Pick<Props, "slot" | "onPressScheduledItem" | "onPressScheduleGrid"> {
	column: number;
	width: number;
	isInView: IsInView;
}

/**
 * Memoised, so a column renders again only when one of its own props changes, for example its
 * entry or the width.
 */
const DayColumn = memo(function DayColumn({
	date,
	day,
	scheduled,
	column,
	width,
	slot,
	isInView,
	onPressScheduledItem,
	onPressScheduleGrid,
}: ColumnProps) {
	const styles = useStyles();
	// Binds the column number, so HoursColumn can report just the index. The callback stays the
	// same between renders, which keeps the props of HoursColumn stable.
	const onPressDayGrid = useCallback(
		(index: number) => onPressScheduleGrid(index, column),
		[onPressScheduleGrid, column],
	);
	return (
		<View testID={`scheduleColumnFor${day}`} style={styles.column}>
			<HoursColumn
				slot={slot}
				column={column}
				compactLayout
				columnWidth={width}
				hasCompletedCheckMark={false}
				activeDate={date}
				items={scheduled}
				isInView={isInView}
				onPress={onPressScheduledItem}
				onPressDayGrid={onPressDayGrid}
			/>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	days: { flex: 1, flexDirection: "row" },
	column: {
		flex: 1,
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
}));
