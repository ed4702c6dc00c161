import { isSameDay } from "date-fns";
import { memo, type RefObject, useCallback } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { accountNow } from "@/hooks/useAccountMinute";
import { useAccountContext } from "@/providers/Account";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import {
	aboveHours,
	CurrentTimeIndicator,
	type IsInView,
	type PressedSlot,
	ScheduleColumn,
	ScheduleDayGrid,
	SelectedTimeSlotOpacity,
	TimeOfDaySideBar,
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
	slot: PressedSlot;
	bottomSheetRef: RefObject<SchedulingBottomSheetHandle>;
	onMove: () => void;
	onPressScheduledItem: (item: ScheduledItem) => void;
	onPressScheduleGrid: (index: number, column: number) => void;
}

/** The hours, and a column for each day. */
export const WeekViewGrid = memo(function WeekViewGrid({
	schedule,
	slot,
	bottomSheetRef,
	onMove,
	onPressScheduledItem,
	onPressScheduleGrid,
}: Props) {
	const styles = useStyles();
	const width = (useFreeSpace().width - SCHEDULE_GRID_FLEX_BASIS) / schedule.length;
	const first = useDayToStartFrom(schedule);
	const { isInView, scrollHandler, ...scroll } = useScrollSync(first);
	const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
		onMove();
		scrollHandler(event);
	};
	return (
		<>
			<ScrollView
				ref={scroll.scrollGridRef}
				testID="weekViewScroll"
				nestedScrollEnabled
				bounces={false}
				scrollEventThrottle={100}
				onLayout={scroll.scrollToInitialPosition}
				onScroll={follow}
				style={styles.fill}
				contentContainerStyle={styles.hours}
			>
				<TimeOfDaySideBar />
				<View style={styles.days}>
					{schedule[0] ? (
						<CurrentTimeIndicator date={schedule[0].date} days={schedule.length} />
					) : null}
					{schedule.map((entry, column) => (
						<DayColumn
							key={entry.day}
							{...entry}
							column={column}
							width={width}
							slot={slot}
							isInView={isInView}
							onPressScheduledItem={onPressScheduledItem}
							onPressScheduleGrid={onPressScheduleGrid}
						/>
					))}
				</View>
			</ScrollView>
			<ScheduleAppointmentsBottomSheet ref={bottomSheetRef} />
		</>
	);
});

/** Today's hour counts where today is among them. */
function useDayToStartFrom(schedule: readonly MultiDayScheduleEntry[]): Date {
	const now = accountNow(useAccountContext().account.timezone.name);
	const today = schedule.find(({ date }) => isSameDay(date, now));
	return (today ?? schedule[0])?.date ?? now;
}

interface ColumnProps
	extends MultiDayScheduleEntry,
		Pick<Props, "slot" | "onPressScheduledItem" | "onPressScheduleGrid"> {
	column: number;
	width: number;
	isInView: IsInView;
}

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
	const onPressDayGrid = useCallback(
		(index: number) => onPressScheduleGrid(index, column),
		[onPressScheduleGrid, column],
	);
	return (
		<View testID={`scheduleColumnFor${day}`} style={styles.column}>
			<SelectedTimeSlotOpacity slot={slot} column={column} />
			<View pointerEvents="box-none" style={styles.blocks}>
				<ScheduleColumn
					compactLayout
					columnWidth={width}
					hasCompletedCheckMark={false}
					activeDate={date}
					items={scheduled}
					isInView={isInView}
					onPress={onPressScheduledItem}
				/>
			</View>
			<ScheduleDayGrid onPressDayGrid={onPressDayGrid} />
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	fill: { flex: 1 },
	// The + button covers the lower right corner.
	hours: { flexDirection: "row", paddingBottom: QUICK_CREATE_SAFE_AREA },
	days: { flex: 1, flexDirection: "row" },
	column: {
		flex: 1,
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
	blocks: aboveHours(1),
}));
