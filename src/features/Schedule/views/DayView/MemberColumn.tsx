/*
 * Draws one member's hours at a given width and fits the grid's shared callbacks to this column. A
 * press on the grid is passed on with the member's index, and the vertical visibility check gets a
 * sideways one in front of it.
 */
import { memo, type RefObject, useCallback } from "react";
import { View } from "react-native";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { HoursColumn, type IsInView, type PressedSlot } from "../../components/DayGrid";
import type { ScheduledItem } from "../../utils/toScheduledItem";

interface Props {
	memberIndex: number;
	width: number;
	currentDate: Date;
	items: readonly ScheduledItem[];
	slot: PressedSlot;
	/** How far the columns are scrolled. */
	scrollOffset: RefObject<number>;
	isInView: IsInView;
	onPressScheduleGrid: (index: number, memberIndex: number) => void;
	onPressScheduledItem: (item: ScheduledItem) => void;
}

/** A member's day in the hour grid. */
export const MemberColumn = memo(function MemberColumn({
	memberIndex,
	width,
	currentDate,
	items,
	slot,
	scrollOffset,
	isInView,
	onPressScheduleGrid,
	onPressScheduledItem,
}: Props) {
	const styles = useStyles();
	// The parent reuses a mounted column for another member, so the index can change. Reading it
	// at the time of the press keeps onPressDayGrid the same function throughout.
	const latestMemberIndexRef = useLatest(memberIndex);
	const onPressDayGrid = useCallback(
		(index: number) => onPressScheduleGrid(index, latestMemberIndexRef.current),
		[onPressScheduleGrid],
	);
	const { width: screenWidth } = useFreeSpace();
	const isColumnInView = useCallback<IsInView>(
		(top, bottom) => {
			// Column 3 of width 150, scrolled by 200, starts at 250 and is on a screen 390 wide;
			// scrolled by 600 it ends at 0 and is not.
			const left = memberIndex * width - scrollOffset.current;
			const isOnScreen = left < screenWidth && left + width > 0;
			return isOnScreen && isInView(top, bottom);
		},
		[memberIndex, width, scrollOffset, screenWidth, isInView],
	);
	return (
		<View style={[styles.column, { width }]}>
			<HoursColumn
				slot={slot}
				column={memberIndex}
				activeDate={currentDate}
				items={items}
				isInView={isColumnInView}
				onPress={onPressScheduledItem}
				onPressDayGrid={onPressDayGrid}
			/>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	column: { borderRightWidth: tokens["border-base"], borderRightColor: tokens["color-border"] },
}));
