import type { ComponentProps } from "react";
import { View, type ViewStyle } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { ScheduleColumn } from "./ScheduleColumn";
import { ScheduleDayGrid } from "./ScheduleDayGrid";
import { SelectedTimeSlotOpacity } from "./SelectedTimeSlotOpacity";

type Props = ComponentProps<typeof ScheduleColumn> &
	ComponentProps<typeof ScheduleDayGrid> &
	ComponentProps<typeof SelectedTimeSlotOpacity>;

/** A day's appointments, above the free half hours and the pressed slot. */
export function HoursColumn({ slot, column, onPressDayGrid, ...appointments }: Props) {
	const styles = useStyles();
	return (
		<>
			<SelectedTimeSlotOpacity slot={slot} column={column} />
			<View
				pointerEvents="box-none"
				style={appointments.compactLayout ? styles.compact : styles.appointments}
			>
				<ScheduleColumn {...appointments} />
			</View>
			<ScheduleDayGrid onPressDayGrid={onPressDayGrid} />
		</>
	);
}

/**
 * Lays the appointments over the hours. They come first, so that a screen reader reaches them before all the hours;
 * Android reads from the left, so they also begin further left.
 */
const aboveHours = (inset: number) =>
	({
		position: "absolute",
		top: 0,
		bottom: 0,
		left: -1,
		right: 0,
		zIndex: 1,
		borderLeftWidth: inset + 1,
		borderLeftColor: "transparent",
	}) satisfies ViewStyle;

const useStyles = buildThemedStyles((tokens) => ({
	appointments: aboveHours(tokens["space-smaller"]),
	compact: aboveHours(1),
}));
