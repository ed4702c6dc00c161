import { useSyncExternalStore } from "react";
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import {
	HOUR_HEIGHT,
	SCHEDULE_GRID_EMPTY_TOPBOX,
	SCHEDULE_GRID_HEIGHT,
} from "../../utils/constants";
import { NO_SLOT, type PressedSlot } from "./pressedSlot";

export const calculateOnPressYAxis = (index: number): number =>
	SCHEDULE_GRID_EMPTY_TOPBOX + HOUR_HEIGHT * index;

/** The hour from the pressed half hour on. Only this rerenders when a slot is pressed. */
export function SelectedTimeSlotOpacity({ slot, column }: { slot: PressedSlot; column: number }) {
	const styles = useStyles();
	const index = useSyncExternalStore(slot.subscribe, () =>
		slot.value.column === column ? slot.value.index : NO_SLOT,
	);
	if (index === NO_SLOT) return null;
	return (
		<View
			testID="selectedTimeSlot"
			pointerEvents="none"
			style={[styles.slot, { top: calculateOnPressYAxis(index) }]}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	slot: {
		position: "absolute",
		left: 0,
		right: 0,
		height: 2 * SCHEDULE_GRID_HEIGHT + 2 * tokens["border-base"],
		zIndex: 3,
		backgroundColor: tokens["color-text--reverse--secondary"],
		opacity: tokens["opacity-pressed"],
	},
}));
