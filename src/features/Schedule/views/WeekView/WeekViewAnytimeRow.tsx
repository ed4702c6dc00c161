/*
 * Renders one column for each day with its work that has no time. Whether the columns are expanded
 * is decided by the parent, so all days open and close together.
 */
import { memo } from "react";
import { View } from "react-native";
import { buildThemedStyles, Typography } from "@/tessaline";
import { AnytimeSection } from "../../components/AnytimeSection";
import type { MultiDayScheduleEntry } from "../../utils/buildMultiDaySchedule";
import type { ScheduledItem } from "../../utils/toScheduledItem";

interface Props {
	schedule: readonly MultiDayScheduleEntry[];
	/**
	 * While this is false, a day with more than one item also shows a counter.
	 */
	anytimeExpanded: boolean;
	/** The height of the page that holds the row. */
	containerHeight: number;
	onPressScheduledItem: (item: ScheduledItem) => void;
}

/** Each day's work without a time, above the day's column. */
export const WeekViewAnytimeRow = memo(function WeekViewAnytimeRow({
	schedule,
	anytimeExpanded,
	containerHeight,
	onPressScheduledItem,
}: Props) {
	const styles = useStyles();
	// Returns the columns without a wrapper, so they become direct children of the surrounding
	// row, and flex: 1 gives them equal widths. The counter leaves out one item: four items read
	// "+3" when collapsed, while none or one give no counter.
	return schedule.map(({ day, anytime }) => (
		<View key={day} testID={`anytimeColumnFor${day}`} style={styles.column}>
			<AnytimeSection
				compactLayout
				items={anytime}
				expanded={anytimeExpanded}
				maximumHeight={containerHeight}
				onPress={onPressScheduledItem}
			/>
			{!anytimeExpanded && anytime.length > 1 ? (
				<View testID={`anytimeCounter${day}`} style={styles.counter}>
					<Typography size="small" color="base" allowFontScaling={false} selectable={false}>
						{`+${anytime.length - 1}`}
					</Typography>
				</View>
			) : null}
		</View>
	));
});

/**
 * The minimum height keeps the column and its border visible on a day without such work.
 */
const useStyles = buildThemedStyles((tokens) => ({
	column: {
		flex: 1,
		minHeight: 50,
		paddingRight: tokens["space-smallest"],
		paddingBottom: tokens["space-smallest"],
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
	counter: { marginTop: tokens["space-small"] },
}));
