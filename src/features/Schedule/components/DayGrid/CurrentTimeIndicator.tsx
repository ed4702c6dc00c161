import { differenceInCalendarDays } from "date-fns";
import { StyleSheet, View } from "react-native";
import { useAccountMinute } from "@/hooks/useAccountMinute";
import { buildThemedStyles } from "@/tessaline";
import { HOUR_HEIGHT, SCHEDULE_GRID_EMPTY_TOPBOX } from "../../utils/constants";

export const getCurrentMinutes = (now: Date): number => now.getHours() * 60 + now.getMinutes();
export const minutesToPercent = (minutes: number): number => (minutes / 1440) * 100;

interface Props {
	/** The first day that it lies over. */
	date: Date;
	days?: number;
}

/** The line at the present time, if the account's clock calls one of the days today. */
export function CurrentTimeIndicator({ date, days = 1 }: Props) {
	const styles = useStyles();
	const now = useAccountMinute();
	const day = differenceInCalendarDays(now, date);
	if (day < 0 || day >= days) return null;
	return (
		<View pointerEvents="none" style={styles.overlay}>
			<View style={[styles.mark, { top: `${minutesToPercent(getCurrentMinutes(now))}%` }]}>
				<View style={styles.circle} />
				<View style={styles.line} testID="current-time-indicator" />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	overlay: {
		...StyleSheet.absoluteFill,
		top: SCHEDULE_GRID_EMPTY_TOPBOX,
		bottom: undefined,
		height: 24 * HOUR_HEIGHT,
		left: -6,
		zIndex: tokens["elevation-base"],
	},
	mark: {
		position: "absolute",
		left: 0,
		right: 0,
		height: 12,
		marginTop: -6,
		flexDirection: "row",
		alignItems: "center",
	},
	circle: {
		width: 12,
		height: 12,
		borderRadius: 6,
		borderWidth: 2,
		borderColor: tokens["color-informative"],
		backgroundColor: tokens["color-surface"],
	},
	// Its white edges keep it apart from the appointment that it crosses.
	line: {
		flex: 1,
		height: 4,
		borderTopWidth: 1,
		borderBottomWidth: 1,
		borderColor: tokens["color-surface"],
		backgroundColor: tokens["color-informative"],
	},
}));
