import { isSameMonth, startOfMonth } from "date-fns";
import { useState } from "react";
import { useToday } from "@/providers/Account";
import { CalendarDatePicker, CalendarMultiDatePicker } from "./CalendarDatePicker";
import { makeOnSelectDate } from "./makeOnSelectDate";
import { useStartsOnMonday } from "./useStartsOnMonday";

/** The visible month: first that of the first selected day, then whatever the arrows or a selection lead to. */
function useViewingDate(firstSelectedDate: Date | undefined) {
	const today = useToday();
	const [viewingDate, setViewingDate] = useState(() => startOfMonth(firstSelectedDate ?? today));
	const showMonthOf = (date: Date) => {
		if (!isSameMonth(date, viewingDate)) setViewingDate(startOfMonth(date));
	};
	return { viewingDate, setViewingDate, showMonthOf };
}

interface DefaultProps {
	selectedDate?: Date;
	onSelectDate: (date: Date) => void;
}

export function DefaultCalendarDatePicker({ selectedDate, onSelectDate }: DefaultProps) {
	const { viewingDate, setViewingDate, showMonthOf } = useViewingDate(selectedDate);
	const startsOnMonday = useStartsOnMonday();
	return (
		<CalendarDatePicker
			selectedDate={selectedDate}
			viewingDate={viewingDate}
			startsOnMonday={startsOnMonday}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				showMonthOf(date);
				onSelectDate(date);
			}}
		/>
	);
}

interface DefaultMultiProps {
	selectedDates?: readonly Date[];
	shouldShowCheckmark?: boolean;
	onSelectDate: (dates: Date[]) => void;
}

const NO_DATES: Date[] = [];

export function DefaultCalendarMultiDatePicker({
	selectedDates = NO_DATES,
	shouldShowCheckmark,
	onSelectDate,
}: DefaultMultiProps) {
	const { viewingDate, setViewingDate, showMonthOf } = useViewingDate(selectedDates[0]);
	const startsOnMonday = useStartsOnMonday();
	return (
		<CalendarMultiDatePicker
			selectedDates={selectedDates}
			viewingDate={viewingDate}
			startsOnMonday={startsOnMonday}
			shouldShowCheckmark={shouldShowCheckmark}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				showMonthOf(date);
				makeOnSelectDate(selectedDates, onSelectDate)(date);
			}}
		/>
	);
}
