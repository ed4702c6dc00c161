import { memo, type ReactNode, type RefObject, useCallback, useRef } from "react";
import {
	Animated,
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	Platform,
	View,
} from "react-native";
import { ErrorBanner } from "@/components/LoadAndError";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles, tokens, useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import {
	AnytimeSection,
	AnytimeToggleRow,
	getAnytimeSectionHeight,
} from "../../components/AnytimeSection";
import {
	CurrentTimeIndicator,
	HoursColumn,
	HoursScroll,
	type IsInView,
	type PressedSlot,
	useDayViewGrid,
	useScrollSync,
} from "../../components/DayGrid";
import { ScheduleActivityIndicator } from "../../components/ScheduleActivityIndicator";
import { ScheduleAppointmentsBottomSheet } from "../../components/ScheduleAppointmentsBottomSheet";
import { useScheduleView } from "../../hooks/useScheduleView";
import { SCHEDULE_GRID_FLEX_BASIS } from "../../utils/constants";
import type { ScheduledItem } from "../../utils/toScheduledItem";
import { ScheduleColumnHeader, useWidthForMemberCount } from "../ListView";
import { DayViewHeaderBar } from "./DayViewHeaderBar";
import { getSpacingByMemberCount, useAnytimeConditionals } from "./teamColumns";
import { type AnytimeCounts, type DayProps, emptySchedule } from "./types";
import { type ColumnRange as Near, useNearColumns } from "./useNearColumns";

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
	const grid = useDayViewGrid({ currentDate, assignedUsers: users });
	const { onPressScheduledItem } = useScheduleView();
	const { isInView, ...sync } = useScrollSync(currentDate);
	const { columnWidth } = useWidthForMemberCount(users.length, SCHEDULE_GRID_FLEX_BASIS);
	const { columnRange, updateForScroll } = useNearColumns(users.length, columnWidth);
	const { someUserHasAny, someUserHasMultiple, highest } = useAnytimeConditionals(
		anytimeCountPerUser,
		users,
	);
	const xOffSet = useRef(new Animated.Value(0)).current;
	const scrollOffset = useRef(0);
	const handleColumnsScroll = useRef(
		Animated.event([{ nativeEvent: { contentOffset: { x: xOffSet } } }], {
			useNativeDriver: Platform.OS !== "web",
			listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
				scrollOffset.current = nativeEvent.contentOffset.x;
				updateForScroll(scrollOffset.current);
			},
		}),
	).current;
	const column = { width: columnWidth };
	const columns = { users, columnRange, width: columnWidth };
	const spacing = { paddingHorizontal: getSpacingByMemberCount(users.length) };

	return (
		<View testID="TeamView" style={styles.page} onLayout={grid.onPageLayout}>
			<ScheduleActivityIndicator loading={loading && !error} />
			{calendar}
			<ErrorBanner error={error} onRetry={onRetry} />
			<DayViewHeaderBar>
				<View style={styles.corner} />
				<HeaderColumns {...columns} xOffSet={xOffSet}>
					{(user) => {
						const { anytime, scheduled } = schedule[user.id] ?? emptySchedule;
						return (
							<View
								key={user.id}
								testID={`columnHeaderFor${user.id}`}
								style={[styles.header, column]}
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
						{...columns}
						xOffSet={xOffSet}
						height={
							2 * ANYTIME_PADDING +
							getAnytimeSectionHeight(anytimeExpanded ? highest : 1, grid.containerHeight)
						}
					>
						{({ id }) => {
							const { anytime } = schedule[id] ?? emptySchedule;
							return (
								<View key={id} style={[styles.header, styles.anytime, column, spacing]}>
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
			<HoursScroll testID="teamViewScroll" sync={sync}>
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
						<NearColumns {...columns}>
							{(user, member) => (
								<MemberColumn
									// A column that comes into view reuses the hours of one that has left it: they are expensive.
									key={member % columnRange.maxCount}
									member={member}
									width={columnWidth}
									currentDate={currentDate}
									items={(schedule[user.id] ?? emptySchedule).scheduled}
									slot={grid.slot}
									left={scrollOffset}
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

interface NearColumnsProps {
	users: readonly ScheduleMember[];
	columnRange: Near;
	/** The width of a column. */
	width: number;
	children: (user: ScheduleMember, member: number) => ReactNode;
}

/** Columns too far away to be seen are replaced by empty space. */
const NearColumns = ({ users, columnRange: { start, end }, width, children }: NearColumnsProps) => (
	<>
		<View style={{ width: start * width }} />
		{users.slice(start, end).map((user, at) => children(user, start + at))}
		<View style={{ width: (users.length - end) * width }} />
	</>
);

interface HeaderColumnsProps extends NearColumnsProps {
	xOffSet: Animated.Value;
	/** The height of the highest column, even while that isn't rendered. */
	height?: number;
}

/** Scrolls sideways with the columns below it. */
function HeaderColumns({ xOffSet, height, ...columns }: HeaderColumnsProps) {
	const styles = useStyles();
	const translateX = useRef(Animated.multiply(xOffSet, -1)).current;
	return (
		<View style={styles.clip}>
			<Animated.View style={[styles.row, { minHeight: height, transform: [{ translateX }] }]}>
				<NearColumns {...columns} />
			</Animated.View>
		</View>
	);
}

interface ColumnProps {
	member: number;
	width: number;
	currentDate: Date;
	items: readonly ScheduledItem[];
	slot: PressedSlot;
	/** How far the columns are scrolled. */
	left: RefObject<number>;
	isInView: IsInView;
	onPressScheduleGrid: (index: number, member: number, showName: boolean) => void;
	onPressScheduledItem: (item: ScheduledItem) => void;
}

const MemberColumn = memo(function MemberColumn({
	member,
	width,
	currentDate,
	items,
	slot,
	left,
	isInView,
	onPressScheduleGrid,
	onPressScheduledItem,
}: ColumnProps) {
	const styles = useStyles();
	const latestMember = useLatest(member);
	const onPressDayGrid = useCallback(
		(index: number) => onPressScheduleGrid(index, latestMember.current, true),
		[onPressScheduleGrid],
	);
	const { width: screenWidth } = useFreeSpace();
	const isColumnInView = useCallback<IsInView>(
		(from, to) => {
			const x = member * width - left.current;
			return x < screenWidth && x + width > 0 && isInView(from, to);
		},
		[member, width, left, screenWidth, isInView],
	);
	return (
		<View style={[styles.column, { width }]}>
			<HoursColumn
				slot={slot}
				column={member}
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
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
	fill: { flex: 1 },
	row: { flexDirection: "row" },
	clip: { flex: 1, overflow: "hidden" },
	corner: {
		width: SCHEDULE_GRID_FLEX_BASIS,
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
	header: { borderRightWidth: tokens["border-base"], borderRightColor: tokens["color-border"] },
	anytime: { paddingVertical: ANYTIME_PADDING },
	column: { borderRightWidth: tokens["border-base"], borderRightColor: tokens["color-border"] },
}));
