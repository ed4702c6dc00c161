import { memo } from "react";
import { View } from "react-native";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles } from "@/tessaline";
import { HOUR_HEIGHT, SCHEDULE_GRID_EMPTY_TOPBOX } from "../../utils/constants";
import { planningRights } from "../ScheduleAppointmentsBottomSheet";
import { ScheduleHourGrid } from "./HalfHour";
import type { OnPressSlot } from "./pressedSlot";
import { useDragFilter } from "./useDragFilter";

const hours = Array.from({ length: 24 }, (_, hour) => hour);

interface Props {
	onPressDayGrid: OnPressSlot;
}

/** The free half hours of a day, under its appointments. */
export const ScheduleDayGrid = memo(function ScheduleDayGrid({ onPressDayGrid }: Props) {
	const styles = useStyles();
	const { can } = useAuthorize();
	const canPlan = can(planningRights);
	const { onPressSlot, ...touchHandlers } = useDragFilter(onPressDayGrid);
	return (
		<View
			{...touchHandlers}
			testID="schedule-day-grid"
			pointerEvents={canPlan ? "auto" : "none"}
			aria-hidden={!canPlan}
			style={styles.grid}
		>
			{hours.map((hour) => (
				<ScheduleHourGrid key={hour} index={hour} onPress={onPressSlot} />
			))}
		</View>
	);
});

const useStyles = buildThemedStyles(() => ({
	grid: {
		height: SCHEDULE_GRID_EMPTY_TOPBOX + 24 * HOUR_HEIGHT,
		paddingTop: SCHEDULE_GRID_EMPTY_TOPBOX,
	},
}));
