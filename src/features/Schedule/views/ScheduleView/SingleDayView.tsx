/*
 * Takes one day's data from useSchedule and hands it to either the list or the hour grid, together
 * with the calendar element from the date picker.
 */
import { useCalendarDatePicker } from "@/components/CalendarDatePicker";
import { SelectedScheduleView } from "@/providers/ScheduleStore";
import { useSchedule } from "../../hooks/useSchedule";
import { DayView } from "../DayView";
import { CompoundListView } from "../ListView";

/** Fetches one day, and shows it as an hour grid or as a list. */
export function SingleDayView({ view }: { view: SelectedScheduleView }) {
	// The fields named here go to only one of the two views, or under different prop names; what
	// is left in day is spread into both.
	const { selectedAssignedUsers, selectedDate, timeSheetEntry, anytimeCountPerUser, ...day } =
		useSchedule();
	const [calendar] = useCalendarDatePicker();
	// Any view other than List gets the grid. The list receives the time sheet entry only while it
	// is ticking, so a stopped timer arrives as undefined.
	if (view === SelectedScheduleView.List) {
		return (
			<CompoundListView
				{...day}
				selectedAssignedUsers={selectedAssignedUsers}
				calendar={calendar}
				tickingVisitTimer={timeSheetEntry?.ticking ? timeSheetEntry : undefined}
			/>
		);
	}
	return (
		<DayView
			{...day}
			users={selectedAssignedUsers}
			selectedDate={selectedDate}
			calendar={calendar}
			anytimeCountPerUser={anytimeCountPerUser}
		/>
	);
}
