import { format } from "date-fns/format";
import { useRef } from "react";
import { Platform, TouchableWithoutFeedback, View } from "react-native";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { buildThemedStyles } from "@/tessaline";
import { SCHEDULE_GRID_HEIGHT } from "../../utils/constants";
import { NO_SLOT, type OnPressSlot } from "./pressedSlot";

/** Starting to scroll on a free half hour must not select it. */
const PRESS_DELAY_MS = 350;

interface Props {
	/** Hours since midnight. */
	index: number;
	/** Whether it is the first half of its hour. */
	isFirstHour: boolean;
	onPress: OnPressSlot;
}

export function HalfHour({ index, isFirstHour, onPress }: Props) {
	const styles = useStyles();
	const { accountTimeFormat } = useAccountTimeInfo();
	const hasPressedIn = useRef(false);
	// The day doesn't matter: only the time is read out.
	const startTime = new Date(2026, 0, 1, index, (index % 1) * 60);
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
			accessibilityLabel={format(startTime, accountTimeFormat)}
			onPressIn={() => {
				hasPressedIn.current = true;
				onPress(index);
			}}
			// A screen reader presses without a touch. Browsers miss quick taps without this.
			onPress={() => {
				if (!hasPressedIn.current) {
					onPress(index);
					onPress(NO_SLOT);
				}
				hasPressedIn.current = false;
			}}
			onPressOut={() => onPress(NO_SLOT)}
		>
			<View style={[styles.halfHour, isFirstHour && styles.hourLine]} />
		</TouchableWithoutFeedback>
	);
}

export const ScheduleHourGrid = ({ index, onPress }: { index: number; onPress: OnPressSlot }) => (
	<View testID="schedule-hour-grid">
		<HalfHour index={index} isFirstHour onPress={onPress} />
		<HalfHour index={index + 0.5} isFirstHour={false} onPress={onPress} />
	</View>
);

const useStyles = buildThemedStyles((tokens) => ({
	halfHour: { width: "100%", height: SCHEDULE_GRID_HEIGHT },
	hourLine: { borderTopWidth: tokens["border-base"], borderTopColor: tokens["color-border"] },
}));
