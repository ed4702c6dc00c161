import { isSameMonth, startOfMonth } from "date-fns";
import { memo, useCallback, useMemo, useState } from "react";
import { useFormContext } from "react-hook-form";
import {
	CalendarMultiDatePicker,
	makeOnSelectDate,
	useStartsOnMonday,
} from "@/components/CalendarDatePicker";
import { useToday } from "@/providers/Account";
import { useLatest } from "@/utils/useLatest";
import { type JobCreateFormState, useWatchJob } from "../../formState";

interface MultiDateInLinePickerProps {
	selectedDates: Date[];
	/** Called with the whole new selection. */
	onSelectDate: (dates: Date[]) => void;
	startsOnMonday: boolean;
}

/** An inline calendar of one month, on which any number of days can be selected. */
export const MultiDateInLinePicker = memo(function MultiDateInLinePicker({
	selectedDates,
	onSelectDate,
	startsOnMonday,
}: MultiDateInLinePickerProps) {
	const today = useToday();
	const [viewingDate, setViewingDate] = useState(() => startOfMonth(selectedDates[0] ?? today));
	const latestSelectDateRef = useLatest((date: Date) => {
		if (!isSameMonth(date, viewingDate)) setViewingDate(startOfMonth(date));
		const toggleDate = makeOnSelectDate(selectedDates, onSelectDate);
		toggleDate(date);
	});
	// Stable, so that only the pressed day is rendered again.
	const selectDate = useCallback((date: Date) => latestSelectDateRef.current(date), []);
	return (
		<CalendarMultiDatePicker
			selectedDates={selectedDates}
			viewingDate={viewingDate}
			startsOnMonday={startsOnMonday}
			shouldShowCheckmark
			onChangeViewingDate={setViewingDate}
			onSelectDate={selectDate}
		/>
	);
});

/** The days of the job. */
export function MultiDatePickerController() {
	const { setValue } = useFormContext<JobCreateFormState>();
	const startsOnMonday = useStartsOnMonday();
	const [startDates] = useWatchJob({ name: ["startDates"] });
	const setStartDates = useCallback(
		(dates: Date[]) => {
			const sortedDates = [...dates].sort((one, other) => +one - +other);
			setValue("startDates", sortedDates, { shouldDirty: true });
		},
		[setValue],
	);
	const datesKey = startDates.map(Number).join();
	// biome-ignore lint/correctness/useExhaustiveDependencies: the form hands out a new list each time
	const selectedDates = useMemo(() => startDates, [datesKey]);
	return (
		<MultiDateInLinePicker
			selectedDates={selectedDates}
			onSelectDate={setStartDates}
			startsOnMonday={startsOnMonday}
		/>
	);
}
