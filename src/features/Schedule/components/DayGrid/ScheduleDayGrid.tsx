import { format } from "date-fns/format";
import { memo, useMemo, useRef } from "react";
import { type GestureResponderEvent, Platform, TouchableWithoutFeedback, View } from "react-native";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles } from "@/tessaline";
import {
	HOUR_HEIGHT,
	SCHEDULE_GRID_EMPTY_TOPBOX,
	SCHEDULE_GRID_HEIGHT,
} from "../../utils/constants";
import { planningRights } from "../ScheduleAppointmentsBottomSheet";

/** Called with hours since midnight in steps of a half, and with -1 when the finger is lifted. */
type OnPressSlot = (index: number) => void;

/** Starting to scroll on a free half hour must not select it. */
const PRESS_DELAY_MS = 350;

export function HalfHour({
	index,
	isFirstHour,
	onPress,
}: {
	index: number;
	isFirstHour: boolean;
	onPress: OnPressSlot;
}) {
	const styles = useStyles();
	const { accountTimeFormat } = useAccountTimeInfo();
	const hasPressedIn = useRef(false);
	return (
		<TouchableWithoutFeedback
			testID={`hourIndex-${index}`}
			delayPressIn={PRESS_DELAY_MS}
			// On Android, a screen reader can only press what is focusable.
			focusable={isFirstHour && Platform.OS === "android"}
			// Full hours only: a screen reader passes them on its way to the appointments. iOS reads by height and would mix
			// hours with appointments; there only the + button plans new ones.
			accessible={isFirstHour && Platform.OS !== "ios"}
			accessibilityRole="button"
			accessibilityLabel={format(new Date(2026, 0, 1, index, (index % 1) * 60), accountTimeFormat)}
			onPressIn={() => {
				hasPressedIn.current = true;
				onPress(index);
			}}
			// A screen reader presses without a touch. Browsers miss quick taps without this.
			onPress={() => {
				if (!hasPressedIn.current) {
					onPress(index);
					onPress(-1);
				}
				hasPressedIn.current = false;
			}}
			onPressOut={() => onPress(-1)}
		>
			<View style={[styles.cell, isFirstHour && styles.hour]} />
		</TouchableWithoutFeedback>
	);
}

export const ScheduleHourGrid = ({ index, onPress }: { index: number; onPress: OnPressSlot }) => (
	<View testID="schedule-hour-grid">
		<HalfHour index={index} isFirstHour onPress={onPress} />
		<HalfHour index={index + 0.5} isFirstHour={false} onPress={onPress} />
	</View>
);

/** How far a finger may move without scrolling. */
const MAX_PRESS_MOVEMENT_PX = 10;

const getTouchPosition = ({ nativeEvent }: GestureResponderEvent) => {
	const { pageX = 0, pageY = 0 } = nativeEvent.touches[0] ?? {};
	return { pageX, pageY };
};

/** Follows the touch behind a press. */
function useDragFilter(onPress: OnPressSlot) {
	const lastTouch = useRef({ pageX: 0, pageY: 0, isDrag: false });
	return useMemo(
		() => ({
			// At the end of the day a browser has nothing left to scroll, and would treat a drag as a press.
			press: (index: number) => {
				if (index < 0 || !lastTouch.current.isDrag) onPress(index);
			},
			onTouchStart: (event: GestureResponderEvent) => {
				lastTouch.current = { ...getTouchPosition(event), isDrag: false };
			},
			onTouchMove: (event: GestureResponderEvent) => {
				const { pageX, pageY } = getTouchPosition(event);
				const { current } = lastTouch;
				if (Math.hypot(pageX - current.pageX, pageY - current.pageY) > MAX_PRESS_MOVEMENT_PX)
					current.isDrag = true;
			},
			// After a touch, browsers also click on whatever is there by then: on the backdrop of the sheet that has just
			// opened, which would close it.
			onTouchEnd: (event: GestureResponderEvent) => {
				if ((event.nativeEvent as { cancelable?: boolean }).cancelable) event.preventDefault();
			},
		}),
		[onPress],
	);
}

const hours = Array.from({ length: 24 }, (_, hour) => hour);

/** The free half hours of a day, under its appointments. */
export const ScheduleDayGrid = memo(function ScheduleDayGrid({
	onPressDayGrid,
}: {
	onPressDayGrid: OnPressSlot;
}) {
	const { press, ...touches } = useDragFilter(onPressDayGrid);
	const canPlan = useAuthorize().can(planningRights);
	return (
		<View
			{...touches}
			testID="schedule-day-grid"
			pointerEvents={canPlan ? "auto" : "none"}
			aria-hidden={!canPlan}
			style={useStyles().grid}
		>
			{hours.map((hour) => (
				<ScheduleHourGrid key={hour} index={hour} onPress={press} />
			))}
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	grid: {
		height: SCHEDULE_GRID_EMPTY_TOPBOX + 24 * HOUR_HEIGHT,
		paddingTop: SCHEDULE_GRID_EMPTY_TOPBOX,
	},
	cell: { width: "100%", height: SCHEDULE_GRID_HEIGHT },
	hour: { borderTopWidth: tokens["border-base"], borderTopColor: tokens["color-border"] },
}));
