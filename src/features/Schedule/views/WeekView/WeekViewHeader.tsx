/*
 * Draws the strip above the multi-day grids: the date picker's calendar on top, then an empty
 * corner followed by the day headings. The headings get the free width minus the hours column, the
 * same sum that the grid divides among its days, so headings and columns line up. The week and
 * three-day variants differ only in the strip they put into the shared frame.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useCalendarDatePicker } from "@/components/CalendarDatePicker";
import { MiniWeekThreeDayView, MiniWeekWeekView } from "@/components/MiniWeek";
import { useWeekendToggle } from "@/providers/ScheduleStore";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { SCHEDULE_GRID_FLEX_BASIS } from "../../utils/constants";

function useDaysWidth(): number {
	const { width } = useFreeSpace();
	return width - SCHEDULE_GRID_FLEX_BASIS;
}

/** The headers of the week's columns; swiping them changes the week. */
export function WeekViewHeader() {
	const [isWeekendHidden] = useWeekendToggle();
	const daysWidth = useDaysWidth();
	// Whole points only, so 350.4 and 350.9 both give 350. The width is also the key: a real
	// change, such as a rotation, mounts the strip anew, while a fraction of a point doesn't.
	const width = Math.trunc(daysWidth);
	return (
		<Header>
			<MiniWeekWeekView key={width} isWeekendHidden={isWeekendHidden} width={width} />
		</Header>
	);
}

export function ThreeDayViewHeader() {
	const width = useDaysWidth();
	return (
		<Header>
			<MiniWeekThreeDayView key={width} width={width} />
		</Header>
	);
}

function Header({ children }: { children: ReactNode }) {
	const styles = useStyles();
	// The calendar element is rendered in either state; the flag only adds the line below it.
	const [calendar, isCalendarShown] = useCalendarDatePicker();
	return (
		<View style={styles.header}>
			<View style={[styles.calendar, isCalendarShown && styles.open]}>{calendar}</View>
			<View style={styles.row}>
				<View style={styles.corner} />
				{children}
			</View>
		</View>
	);
}

/**
 * The corner is as wide as the hours column and has the same right border as the day columns, so
 * the first heading starts where the first day does.
 */
const useStyles = buildThemedStyles((tokens) => ({
	header: { borderTopWidth: tokens["border-base"], borderTopColor: tokens["color-border"] },
	calendar: { zIndex: 1, borderBottomColor: tokens["color-border"] },
	open: { borderBottomWidth: tokens["border-base"] },
	row: { flexDirection: "row" },
	corner: {
		width: SCHEDULE_GRID_FLEX_BASIS,
		backgroundColor: tokens["color-surface"],
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
}));
