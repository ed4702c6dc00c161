import { memo, type RefObject, useCallback, useMemo } from "react";
import { View } from "react-native";
import { ErrorBanner } from "@/components/LoadAndError";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles } from "@/tessaline";
import { useProfileFlow } from "@/utils/profiling";
import { AnytimeSection } from "../../components/AnytimeSection";
import {
	CurrentTimeIndicator,
	HoursColumn,
	HoursScroll,
	type PressedSlot,
	useDayViewGrid,
	useScrollSync,
} from "../../components/DayGrid";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import {
	ScheduleAppointmentsBottomSheet,
	type SchedulingBottomSheetHandle,
} from "../../components/ScheduleAppointmentsBottomSheet";
import { ScheduleTimezoneBanner } from "../../components/ScheduleTimezoneBanner";
import { useScheduleView } from "../../hooks/useScheduleView";
import { emptyMemberSchedule } from "../../utils/buildDaySchedule";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { ScheduleColumnHeader } from "../ListView";
import { DayViewHeaderBar } from "./DayViewHeaderBar";
import type { DayProps } from "./types";

/** One member's day as an hour grid. */
export function DayView({
	schedule,
	anytimeExpanded,
	onToggleAnytime,
	currentDate,
	loading,
	error,
	onRetry,
	calendar,
	user,
}: DayProps & { user: ScheduleMember }) {
	const styles = useStyles();
	const { anytime, scheduled } = schedule[user.id] ?? emptyMemberSchedule;
	const assignedUsers = useMemo(() => [user], [user]);
	const grid = useDayViewGrid({ currentDate, assignedUsers });
	const { onPressScheduleGrid } = grid;
	const onPressScheduleGridForUser = useCallback(
		(index: number) => onPressScheduleGrid(index, 0),
		[onPressScheduleGrid],
	);
	const { onPressScheduledItem } = useScheduleView();
	useProfileFlow({
		flowName: "SCHEDULE_SELECT_DATE",
		stepName: "PAINTED DayView",
		logFlow: !loading,
	});
	return (
		<View testID="DayView" style={styles.page} onLayout={grid.onPageLayout}>
			<ScheduleActivityIndicator loading={loading && !error} />
			{calendar}
			<ErrorBanner error={error} onRetry={onRetry} />
			<ScheduleTimezoneBanner />
			<DayViewHeader
				anytimeItems={anytime}
				scheduledItems={scheduled}
				user={user}
				loading={loading}
				anytimeExpanded={anytimeExpanded}
				containerHeight={grid.containerHeight}
				onToggleAnytime={onToggleAnytime}
				onPressScheduledItem={onPressScheduledItem}
			/>
			<DayViewScrollView
				currentDate={currentDate}
				scheduledItems={scheduled}
				slot={grid.slot}
				bottomSheetRef={grid.bottomSheetRef}
				onPressScheduleGridForUser={onPressScheduleGridForUser}
				onPressScheduledItem={onPressScheduledItem}
			/>
		</View>
	);
}

interface HeaderProps extends Pick<DayProps, "loading" | "anytimeExpanded" | "onToggleAnytime"> {
	anytimeItems: readonly ScheduledItem[];
	scheduledItems: readonly ScheduledItem[];
	user: ScheduleMember;
	containerHeight: number;
	onPressScheduledItem: (item: ScheduledItem) => void;
}

const DayViewHeader = memo(function DayViewHeader({
	anytimeItems,
	scheduledItems,
	user,
	loading,
	anytimeExpanded,
	containerHeight,
	onToggleAnytime,
	onPressScheduledItem,
}: HeaderProps) {
	const styles = useStyles();
	const hasAnytime = anytimeItems.length > 0;
	return (
		<DayViewHeaderBar>
			<View testID={`columnHeaderFor${user.id}`} style={styles.header}>
				<ScheduleColumnHeader
					items={[...anytimeItems, ...scheduledItems]}
					user={user}
					loading={loading}
				/>
				{hasAnytime ? (
					<View style={styles.anytime}>
						<AnytimeSection
							items={anytimeItems}
							expanded={anytimeExpanded}
							maximumHeight={containerHeight}
							onToggle={onToggleAnytime}
							onPress={onPressScheduledItem}
						/>
					</View>
				) : null}
			</View>
		</DayViewHeaderBar>
	);
});

interface ScrollProps {
	currentDate: Date;
	scheduledItems: readonly ScheduledItem[];
	slot: PressedSlot;
	bottomSheetRef: RefObject<SchedulingBottomSheetHandle>;
	onPressScheduleGridForUser: (index: number) => void;
	onPressScheduledItem: (item: ScheduledItem) => void;
}

const DayViewScrollView = memo(function DayViewScrollView({
	currentDate,
	scheduledItems,
	slot,
	bottomSheetRef,
	onPressScheduleGridForUser,
	onPressScheduledItem,
}: ScrollProps) {
	const styles = useStyles();
	const { isInView, ...scrollSync } = useScrollSync(currentDate);
	return (
		<>
			<HoursScroll testID="dayViewScroll" scrollSync={scrollSync}>
				<View testID="dayViewScheduleColumn" style={styles.column}>
					<CurrentTimeIndicator date={currentDate} />
					<HoursColumn
						slot={slot}
						column={0}
						activeDate={currentDate}
						items={scheduledItems}
						isInView={isInView}
						onPress={onPressScheduledItem}
						onPressDayGrid={onPressScheduleGridForUser}
					/>
				</View>
			</HoursScroll>
			<ScheduleAppointmentsBottomSheet ref={bottomSheetRef} />
		</>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
	header: { flex: 1 },
	anytime: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
	column: { flex: 1 },
}));
