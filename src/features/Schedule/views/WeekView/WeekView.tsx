/*
 * Lays out several days as one page: a loading indicator, an error banner, the row of work without
 * a time, and the hour grid. The data arrives through props, while useWeekView supplies what the
 * columns share, such as the pressed slot and the expanded state. Both the row and the grid report
 * a pressed item to the same handler. Touches on the page and scrolls in the grid go to the same
 * screenActivity object.
 */
import { View } from "react-native";
import { ErrorBanner, type ViewError } from "@/components/LoadAndError";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles } from "@/tessaline";
import { useProfileFlow } from "@/utils/profiling";
import { AnytimeToggleRow } from "../../components/AnytimeSection";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import { useScheduleView } from "../../hooks/useScheduleView";
import type { ScreenActivity } from "../../hooks/useScreenActivity";
import type { MultiDayScheduleEntry } from "../../utils/buildMultiDaySchedule";
import { useWeekView } from "./useWeekView";
import { WeekViewAnytimeRow } from "./WeekViewAnytimeRow";
import { WeekViewGrid } from "./WeekViewGrid";

interface Props {
	schedule: readonly MultiDayScheduleEntry[];
	selectedAssignedUsers: readonly ScheduleMember[];
	loading: boolean;
	error: ViewError;
	onRetry?: () => Promise<unknown>;
	/**
	 * Changes only the name used for tests and profiling; the number of columns follows from the
	 * length of schedule.
	 */
	threeDay: boolean;
	screenActivity: ScreenActivity;
}

/** Several days side by side in one hour grid. */
export function WeekView({
	schedule,
	selectedAssignedUsers,
	loading,
	error,
	onRetry,
	threeDay,
	screenActivity,
}: Props) {
	const styles = useStyles();
	const week = useWeekView(schedule, selectedAssignedUsers);
	const { onPressScheduledItem } = useScheduleView();
	const name = threeDay ? "ThreeDayView" : "WeekView";
	// The step is named after the view and logged only when loading is over, so the measured paint
	// is the one with the data.
	useProfileFlow({
		flowName: "SCHEDULE_SELECT_DATE",
		stepName: `PAINTED ${name}`,
		logFlow: !loading,
	});
	// The indicator is dropped as soon as there is an error, so it doesn't run beside the banner.
	// The toggle appears if at least one day has two or more items without a time: counts of 1, 0
	// and 1 give none, 0, 3 and 1 do.
	return (
		<View
			testID={name}
			style={styles.page}
			onLayout={week.onPageLayout}
			{...screenActivity.touchHandlers}
		>
			<ScheduleActivityIndicator loading={loading && !error} />
			<ErrorBanner error={error} onRetry={onRetry} />
			<AnytimeToggleRow
				expanded={week.anytimeExpanded}
				onToggle={week.onToggleAnytime}
				showToggle={schedule.some(({ anytime }) => anytime.length > 1)}
			>
				<WeekViewAnytimeRow
					schedule={schedule}
					anytimeExpanded={week.anytimeExpanded}
					containerHeight={week.containerHeight}
					onPressScheduledItem={onPressScheduledItem}
				/>
			</AnytimeToggleRow>
			<WeekViewGrid
				schedule={schedule}
				slot={week.slot}
				bottomSheetRef={week.bottomSheetRef}
				onScroll={screenActivity.onScroll}
				onPressScheduledItem={onPressScheduledItem}
				onPressScheduleGrid={week.onPressScheduleGrid}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
