import { isToday } from "date-fns";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { Loading } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { RunningClock, useSecondsTick } from "@/components/RunningClock";
import { useSelectedDate } from "@/providers/SessionStore";
import { buildThemedStyles, EmptyState } from "@/tessaline";
import { ClockInOutButton } from "../../components/ClockInOutButton";
import { useTimesheet } from "../../hooks/useTimesheet";
import { DayEntry } from "./DayEntry";
import { messages } from "./messages";
import { TrackedTime } from "./TrackedTime";
import { useEntryLabel } from "./useEntryLabel";

/** The signed-in person's day, and the button that begins and ends it. */
export function TimesheetView() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [selectedDate] = useSelectedDate();
	const { timesheetEntries, isLoading } = useTimesheet();
	const labelOf = useEntryLabel();
	const tabsHeight = useBottomTabsTotalHeight();
	const running = timesheetEntries.find(({ ticking }) => ticking);
	// The total grows with the clock.
	useSecondsTick(running !== undefined);

	return (
		<View style={styles.ground}>
			<NavigationHeader title={formatMessage(messages.title)} withoutBackButton />
			<View style={styles.bar}>
				<TrackedTime entries={timesheetEntries} date={selectedDate} />
				{isToday(selectedDate) ? (
					<ClockInOutButton visitTimerActive={Boolean(running?.visitId)} />
				) : null}
			</View>
			{running ? <RunningClock label={labelOf(running)} startAt={running.startAt} /> : null}
			{isLoading ? <Loading /> : null}
			<ScrollView contentContainerStyle={[styles.list, { paddingBottom: tabsHeight }]}>
				{timesheetEntries.map((entry, index) => (
					<DayEntry key={entry.id} entry={entry} isFirst={index === 0} />
				))}
				{timesheetEntries.length === 0 && !isLoading ? (
					<EmptyState
						icon="timer"
						iconColor="informative"
						title={formatMessage(messages.emptyTimeSheetHeaderToday)}
						description={formatMessage(messages.emptyTimeSheetSubtextToday)}
					/>
				) : null}
			</ScrollView>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	ground: { flex: 1, backgroundColor: tokens["color-surface--background"] },
	bar: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingHorizontal: 18,
		paddingVertical: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
	},
	list: { paddingTop: tokens["space-small"] },
}));
