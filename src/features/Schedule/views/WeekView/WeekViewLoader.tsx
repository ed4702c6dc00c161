/*
 * Turns the selected date into a start day and a number of days, loads that range and passes it to
 * WeekView. The week and the three-day view share this path and differ only in the range and a
 * flag.
 */
import { startOfDay, startOfWeek } from "date-fns";
import { useWeekStart } from "@/components/MiniWeek";
import { useSelectedDate, useWeekendToggle } from "@/providers/ScheduleStore";
import { useMultiDaySchedule } from "../../hooks/useMultiDaySchedule";
import { useScreenActivity } from "../../hooks/useScreenActivity";
import { WeekView } from "./WeekView";

/** The week of the selected day, with or without its weekend. */
export function WeekViewLoader() {
	const [selectedDate] = useSelectedDate();
	const [isWeekendHidden] = useWeekendToggle();
	const accountWeekStart = useWeekStart();
	// Without a weekend the week must start on Monday (1), whatever the account prefers. For
	// Thursday 5 March 2026 that gives Monday 2 to Friday 6; a Sunday start would make the five
	// days run from Sunday 1 to Thursday 5.
	const weekStartsOn = isWeekendHidden ? 1 : accountWeekStart;
	const firstDay = startOfWeek(selectedDate, { weekStartsOn });
	return <MultiDayView startAt={firstDay} days={isWeekendHidden ? 5 : 7} />;
}

/** The selected day and the two after it. */
export function ThreeDay() {
	const [selectedDate] = useSelectedDate();
	return <MultiDayView threeDay startAt={startOfDay(selectedDate)} days={3} />;
}

function MultiDayView({
	startAt,
	days,
	threeDay = false,
}: {
	startAt: Date;
	days: number;
	threeDay?: boolean;
}) {
	// The same object goes to the loading hook and to the view, so the hook can take account of
	// touches and scrolls on the page.
	const screenActivity = useScreenActivity();
	const schedule = useMultiDaySchedule(startAt, days, screenActivity);
	return <WeekView {...schedule} screenActivity={screenActivity} threeDay={threeDay} />;
}
