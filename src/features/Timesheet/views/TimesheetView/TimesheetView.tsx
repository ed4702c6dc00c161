import { useFocusEffect } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BottomTabsLoader } from "@/components/BottomTabs";
import { useCalendarDatePicker } from "@/components/CalendarDatePicker";
import { useLocationTimersOverlay } from "@/components/LocationTimersOverlay";
import { MiniWeek } from "@/components/MiniWeek";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { ScheduleNavigator } from "@/components/ScheduleNavigator";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { open, TIME_SHEET_EDIT_ROUTE } from "@/navigation/routes";
import { useSelectToday } from "@/providers/ScheduleStore";
import { useSelectedDate } from "@/providers/SessionStore";
import { buildThemedStyles, IconButton } from "@/tessaline";
import { useProfileFlow } from "@/utils/profiling";
import { TimesheetList } from "../../components/TimesheetList";
import { useClocking } from "../../hooks/useClocking";
import { useTimesheet } from "../../hooks/useTimesheet";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { DayNotLoaded } from "./DayNotLoaded";
import { EmptyTimesheet } from "./EmptyTimesheet";
import { messages } from "./messages";
import { TimesheetMidbar } from "./TimesheetMidbar";

/** The first screen of the Timesheet tab: the signed-in user's time entries of a day. */
export const TimesheetView = () => (
	<BottomTabsLoader>
		<Timesheet />
	</BottomTabsLoader>
);

const MonthTitle = () => <ScheduleNavigator format="LLLL" />;

function openEntry(entry: MappedTimesheetEntry) {
	open(TIME_SHEET_EDIT_ROUTE, { pressedItem: entry });
}

function Timesheet() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const selectToday = useSelectToday();
	const [selectedDate] = useSelectedDate();
	const [calendar] = useCalendarDatePicker();
	const { handleClockOut } = useClocking();
	const { timesheetEntries, isFetched, isLoading, error, refetch, nextPage, isLoadingNextPage } =
		useTimesheet();
	useVoiceAIRefresh(refetch);
	const { openIfDue, overlay } = useLocationTimersOverlay("timesheet");
	useFocusEffect(openIfDue);
	useProfileFlow({
		flowName: "NAVIGATE_TIMESHEET",
		stepName: "RENDER Timesheet",
		logFlow: !isLoading,
	});

	const hasEntries = timesheetEntries.length > 0;
	return (
		<View style={styles.screen}>
			<NavigationHeader
				title={formatMessage(messages.TimesheetView)}
				withoutBackButton
				headerTitle={MonthTitle}
				action={
					<View style={styles.actions}>
						<IconButton
							name="today"
							color="heading"
							accessibilityLabel={formatMessage(messages.calendar)}
							onPress={selectToday}
						/>
						<BriskoAIButton />
					</View>
				}
			/>
			<View style={styles.top}>
				{calendar}
				<View style={styles.week}>
					<MiniWeek />
				</View>
				<TimesheetMidbar
					date={selectedDate}
					timesheetEntries={timesheetEntries}
					isTotalKnown={isFetched || hasEntries}
				/>
			</View>
			<View style={styles.content}>
				{error && !isFetched ? <DayNotLoaded hasEntries={hasEntries} refetch={refetch} /> : null}
				{isFetched && !hasEntries ? (
					<EmptyTimesheet selectedDate={selectedDate} refetch={refetch} />
				) : (
					<TimesheetList
						// Another day's list starts at its top.
						key={+selectedDate}
						timesheetEntries={timesheetEntries}
						onEditTimesheetCardPress={openEntry}
						handleClockOut={handleClockOut}
						nextPage={nextPage}
						isLoadingNextPage={isLoadingNextPage}
						refetch={refetch}
					/>
				)}
			</View>
			{overlay}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	actions: { flexDirection: "row" },
	// The calendar opens above the content below it.
	top: { zIndex: 1, elevation: 1 },
	week: { zIndex: 2, elevation: 2 },
	content: { flex: 1 },
}));
