import { startOfDay, startOfWeek } from "date-fns";
import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";
import { useSelectedDate, useWeekendToggle } from "@/providers/ScheduleStore";
import { useMultiDaySchedule } from "../../hooks/useMultiDaySchedule";
import { useScreenActivity } from "../../hooks/useScreenActivity";
import { WeekView } from "./WeekView";

/** The week of the selected day, with or without its weekend. */
export function WeekViewLoader() {
	const [selectedDate] = useSelectedDate();
	const [isWeekendHidden] = useWeekendToggle();
	const { calendarFirstDay } = useAccountContext().account;
	const weekStartsOn = isWeekendHidden ? 1 : (calendarFirstDay as 0 | 1);
	const weekStart = useMemo(
		() => startOfWeek(selectedDate, { weekStartsOn }),
		[selectedDate, weekStartsOn],
	);
	return <MultiDayView startAt={weekStart} days={isWeekendHidden ? 5 : 7} />;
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
	const screenActivity = useScreenActivity();
	const schedule = useMultiDaySchedule(startAt, days, screenActivity);
	return <WeekView {...schedule} screenActivity={screenActivity} threeDay={threeDay} />;
}
