import { useCallback, useMemo } from "react";
import { FlatList, type ListRenderItem, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { ActivityIndicator, tokens } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { type TimelineEntry, TimesheetEntryNodeContainer } from "./TimesheetEntryNodeContainer";
import { useTimersWaitingSince } from "./useTimersWaitingSince";

interface Props {
	/** Newest first. */
	timesheetEntries: readonly MappedTimesheetEntry[];
	onEditTimesheetCardPress: (entry: MappedTimesheetEntry) => void;
	handleClockOut: (clockOut: { clockOutDate: Date }) => void;
	nextPage: () => void;
	isLoadingNextPage: boolean;
	refetch: () => unknown;
}

/** Adds the properties that the list needs to an entry. */
function toTimelineEntry(
	entry: MappedTimesheetEntry,
	index: number,
	waitingSince: string | undefined,
): TimelineEntry {
	const showStartTime = !entry.ticking && (entry.startsWithBreak || index === 0);
	const startedAt = Date.parse(entry.startAt);
	// The duration is rounded down to seconds, so the calculated end may be up to a second too early.
	const changedAt = entry.ticking ? startedAt : startedAt + (entry.finalDuration + 1) * 1000;
	return {
		...entry,
		showStartTime,
		addTopSpacingToCard: !showStartTime && !entry.continuesBeyondDateInView && index !== 0,
		isWaiting: waitingSince !== undefined && changedAt >= Date.parse(waitingSince),
	};
}

/** Not the id: it changes when the service answers, and the card would be remounted while the user presses it. */
const getEntryKey = ({ startAt, visitId, ticking, finalDuration, id }: TimelineEntry) =>
	ticking || finalDuration > 0 ? `${startAt} ${visitId}` : id;

/** A day's entries on a timeline, newest first. */
export function TimesheetList({
	timesheetEntries,
	onEditTimesheetCardPress,
	handleClockOut,
	nextPage,
	isLoadingNextPage,
	refetch,
}: Props) {
	const tabsHeight = useBottomTabsTotalHeight();
	const pullToRefresh = usePullToRefresh(refetch);
	const waitingSince = useTimersWaitingSince();
	const entries = useMemo(
		() => timesheetEntries.map((entry, index) => toTimelineEntry(entry, index, waitingSince)),
		[timesheetEntries, waitingSince],
	);
	const latestHandlersRef = useLatest({ onEditTimesheetCardPress, handleClockOut });
	const renderItem: ListRenderItem<TimelineEntry> = useCallback(
		({ item }) => (
			<TimesheetEntryNodeContainer
				entry={item}
				onEdit={(entry) => latestHandlersRef.current.onEditTimesheetCardPress(entry)}
				handleClockOut={(clockOut) => latestHandlersRef.current.handleClockOut(clockOut)}
			/>
		),
		[],
	);
	return (
		<FlatList
			data={entries}
			keyExtractor={getEntryKey}
			renderItem={renderItem}
			initialNumToRender={25}
			onEndReached={nextPage}
			onEndReachedThreshold={0.5}
			refreshControl={refreshControl(pullToRefresh)}
			contentContainerStyle={{
				paddingTop: tokens["space-base"],
				paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA,
			}}
			ListFooterComponent={
				isLoadingNextPage ? (
					<View style={{ paddingVertical: tokens["space-base"] }}>
						<ActivityIndicator />
					</View>
				) : undefined
			}
		/>
	);
}
