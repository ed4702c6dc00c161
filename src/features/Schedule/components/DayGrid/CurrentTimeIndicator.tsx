import { differenceInCalendarDays } from "date-fns";
import { StyleSheet, View } from "react-native";
import { useAccountMinute } from "@/hooks/useAccountMinute";
import { buildThemedStyles } from "@/tessaline";
import { HOUR_HEIGHT, SCHEDULE_GRID_EMPTY_TOPBOX } from "../../utils/constants";

export const getCurrentMinutes = (now: Date): number => now.getHours() * 60 + now.getMinutes();
export const minutesToPercent = (minutes: number): number => (minutes / 1440) * 100;

interface Props {
	/** The first day that it covers. */
	date: Date;
	days?: number;
}

/**
 * The line at the current time, if one of the days is today in the account's time zone. It comes before the columns,
 * so that it passes below their appointments: through a title, it would look like finished work. The circle at the
 * edge stays visible.
 */
export function CurrentTimeIndicator({ date, days = 1 }: Props) {
	const styles = useStyles();
	const now = useAccountMinute();
	const dayIndex = differenceInCalendarDays(now, date);
	if (dayIndex < 0 || dayIndex >= days) return null;
	const top = `${minutesToPercent(getCurrentMinutes(now))}%` as const;
	return (
		<>
			<View pointerEvents="none" style={styles.overlay}>
				<View style={[styles.line, { top }]} testID="current-time-indicator" />
			</View>
			<View pointerEvents="none" style={[styles.overlay, styles.above]}>
				<View style={[styles.circle, { top }]} />
			</View>
		</>
	);
}

const CIRCLE_RADIUS = 6;

const useStyles = buildThemedStyles((tokens) => ({
	overlay: {
		...StyleSheet.absoluteFill,
		top: SCHEDULE_GRID_EMPTY_TOPBOX,
		bottom: undefined,
		height: 24 * HOUR_HEIGHT,
		left: -CIRCLE_RADIUS,
	},
	// The appointments begin right beside it.
	above: { zIndex: tokens["elevation-base"] + 1 },
	circle: {
		position: "absolute",
		marginTop: -CIRCLE_RADIUS,
		width: 2 * CIRCLE_RADIUS,
		height: 2 * CIRCLE_RADIUS,
		borderRadius: CIRCLE_RADIUS,
		borderWidth: 2,
		borderColor: tokens["color-informative"],
		backgroundColor: tokens["color-surface"],
	},
	line: {
		position: "absolute",
		left: 2 * CIRCLE_RADIUS,
		right: 0,
		height: 1,
		backgroundColor: tokens["color-informative"],
	},
}));
