/*
 * Lays out the day of several members in rows that share one set of columns: names, work without a
 * time, and the hour grid. The hour grid owns the sideways scroll; its event moves xOffSet, which
 * shifts both header rows, and scrollOffset, which the columns read to tell whether they are on
 * screen. The same event passes the position to useNearColumns, whose range decides which members
 * each row renders. The rows take width and range from columnsProps, which keeps a name above its
 * own hours.
 */
import { Animated, View } from "react-native";
import { ErrorBanner } from "@/components/LoadAndError";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles, tokens } from "@/tessaline";
import {
	AnytimeSection,
	AnytimeToggleRow,
	getAnytimeSectionHeight,
} from "../../components/AnytimeSection";
import {
	CurrentTimeIndicator,
	HoursScroll,
	useDayViewGrid,
	useScrollSync,
} from "../../components/DayGrid";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import { ScheduleAppointmentsBottomSheet } from "../../components/ScheduleAppointmentsBottomSheet";
import { useScheduleView } from "../../hooks/useScheduleView";
import { emptyMemberSchedule } from "../../utils/buildDaySchedule";
import { SCHEDULE_GRID_FLEX_BASIS } from "../../utils/constants";
import { ScheduleColumnHeader, useWidthForMemberCount } from "../ListView";
import { DayViewHeaderBar } from "./DayViewHeaderBar";
import { MemberColumn } from "./MemberColumn";
import { HeaderColumns, NearColumns } from "./NearColumns";
import { getSpacingByMemberCount, useAnytimeConditionals } from "./teamColumns";
import type { AnytimeCounts, DayProps } from "./types";
import { useColumnsScroll } from "./useColumnsScroll";
import { useNearColumns } from "./useNearColumns";

/** The space above and below the work without a time. */
const ANYTIME_PADDING = tokens["space-smaller"];

interface Props extends DayProps {
	users: readonly ScheduleMember[];
	anytimeCountPerUser: AnytimeCounts;
}

/** Several members' days side by side in one hour grid. */
export function TeamView({
	users,
	schedule,
	anytimeExpanded,
	onToggleAnytime,
	currentDate,
	loading,
	error,
	onRetry,
	calendar,
	anytimeCountPerUser,
}: Props) {
	const styles = useStyles();
	const grid = useDayViewGrid({ currentDate, assignedUsers: users, showName: true });
	const { onPressScheduledItem } = useScheduleView();
	// The columns get isInView and add their own sideways check; the rest is handed whole to
	// HoursScroll.
	const { isInView, ...scrollSync } = useScrollSync(currentDate);
	// The same constant sets the width of the corner before the names, so the headers and the
	// columns divide the same space. If 340 is left, two columns get 170 each, and three get 136
	// each.
	const { columnWidth } = useWidthForMemberCount(users.length, SCHEDULE_GRID_FLEX_BASIS);
	// On a screen 390 wide with columns of 136, maxCount is 4 + 2 * 4 = 12. The range never spans
	// more than that, so the remainders used as keys below stay unique, while columns 0 and 12 can
	// share a key.
	const { columnRange, updateForScroll } = useNearColumns(users.length, columnWidth);
	const { someUserHasAny, someUserHasMultiple, highest } = useAnytimeConditionals(
		anytimeCountPerUser,
		users,
	);
	// The scroll handler is built once and keeps the first updateForScroll it gets, which works
	// because useNearColumns returns one that never changes.
	const { xOffSet, scrollOffset, handleColumnsScroll } = useColumnsScroll(updateForScroll);
	const columnStyle = { width: columnWidth };
	const columnsProps = { users, columnRange, width: columnWidth };
	// A closed section is as high as one item. An open one follows the longest list among all
	// users, rendered or not: with 1, 0 and 3 items it counts 3.
	const visibleAnytimeCount = anytimeExpanded ? highest : 1;
	const anytimeHeight = getAnytimeSectionHeight(visibleAnytimeCount, grid.containerHeight);
	const spacing = { paddingHorizontal: getSpacingByMemberCount(users.length) };

	return (
		<View testID="TeamView" style={styles.page} onLayout={grid.onPageLayout}>
			<ScheduleActivityIndicator loading={loading && !error} />
			{calendar}
			<ErrorBanner error={error} onRetry={onRetry} />
			<DayViewHeaderBar>
				<View style={styles.corner} />
				<HeaderColumns {...columnsProps} xOffSet={xOffSet}>
					{(user) => {
						// A member without an entry in the schedule still gets a header, with no
						// work to count.
						const { anytime, scheduled } = schedule[user.id] ?? emptyMemberSchedule;
						return (
							<View
								key={user.id}
								testID={`columnHeaderFor${user.id}`}
								style={[styles.header, columnStyle]}
							>
								<ScheduleColumnHeader
									isNarrow={users.length > 2}
									items={[...anytime, ...scheduled]}
									user={user}
									loading={loading}
								/>
							</View>
						);
					}}
				</HeaderColumns>
			</DayViewHeaderBar>
			{someUserHasAny ? (
				<AnytimeToggleRow
					expanded={anytimeExpanded}
					onToggle={onToggleAnytime}
					showToggle={someUserHasMultiple}
				>
					<HeaderColumns
						{...columnsProps}
						xOffSet={xOffSet}
						height={anytimeHeight + 2 * ANYTIME_PADDING}
					>
						{({ id }) => {
							// The cell is rendered even for a member with nothing in it, since
							// leaving it out would shift the cells after it to the left, away from
							// their columns.
							const { anytime } = schedule[id] ?? emptyMemberSchedule;
							return (
								<View key={id} style={[styles.header, styles.anytime, columnStyle, spacing]}>
									{anytime.length ? (
										<AnytimeSection
											items={anytime}
											expanded={anytimeExpanded}
											maximumHeight={grid.containerHeight}
											onPress={onPressScheduledItem}
										/>
									) : null}
								</View>
							);
						}}
					</HeaderColumns>
				</AnytimeToggleRow>
			) : null}
			<HoursScroll testID="teamViewScroll" scrollSync={scrollSync}>
				<View style={styles.fill}>
					<CurrentTimeIndicator date={currentDate} />
					<Animated.ScrollView
						horizontal
						testID="teamViewColumns"
						bounces={false}
						showsHorizontalScrollIndicator={false}
						// Without it, a browser sends only a fifth of the scroll events, and the names lag behind.
						scrollEventThrottle={16}
						onScroll={handleColumnsScroll}
					>
						<NearColumns {...columnsProps}>
							{(user, memberIndex) => (
								<MemberColumn
									// A column that comes into view reuses the hours of one that has left it: they are expensive.
									key={memberIndex % columnRange.maxCount}
									memberIndex={memberIndex}
									width={columnWidth}
									currentDate={currentDate}
									items={(schedule[user.id] ?? emptyMemberSchedule).scheduled}
									slot={grid.slot}
									scrollOffset={scrollOffset}
									isInView={isInView}
									onPressScheduleGrid={grid.onPressScheduleGrid}
									onPressScheduledItem={onPressScheduledItem}
								/>
							)}
						</NearColumns>
					</Animated.ScrollView>
				</View>
			</HoursScroll>
			<ScheduleAppointmentsBottomSheet ref={grid.bottomSheetRef} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
	fill: { flex: 1 },
	corner: {
		width: SCHEDULE_GRID_FLEX_BASIS,
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
	header: { borderRightWidth: tokens["border-base"], borderRightColor: tokens["color-border"] },
	anytime: { paddingVertical: ANYTIME_PADDING },
}));
