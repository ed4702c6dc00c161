import { isSameDay, isSameMonth, startOfMonth } from "date-fns";
import { memo, useMemo, useState } from "react";
import { View } from "react-native";
import { useAccountContext, useToday } from "@/providers/Account";
import { CalendarDatePickerGrid, type GridProps } from "./CalendarDatePickerGrid";
import { CalendarDatePickerHeader } from "./CalendarDatePickerHeader";
import { styles } from "./styles";

interface MultiProps extends GridProps {
	onChangeViewingDate: (date: Date) => void;
}

/** A month in which several days can be selected. The parent holds the selection and the visible month. */
export function CalendarMultiDatePicker({ onChangeViewingDate, ...grid }: MultiProps) {
	const own = styles();
	const today = useToday();
	const viewingDate = grid.viewingDate ?? grid.selectedDates[0] ?? today;
	return (
		<View style={own.calendar} testID="CalendarMultiDatePicker">
			<CalendarDatePickerHeader
				month={viewingDate.getMonth()}
				year={viewingDate.getFullYear()}
				onChange={onChangeViewingDate}
			/>
			<View style={own.grid}>
				<CalendarDatePickerGrid {...grid} viewingDate={viewingDate} />
			</View>
		</View>
	);
}

/** A month in which one day can be selected. */
export const CalendarDatePicker = memo(function CalendarDatePicker({
	selectedDate,
	...rest
}: Omit<MultiProps, "selectedDates"> & { selectedDate?: Date }) {
	const selectedDates = useMemo(() => (selectedDate ? [selectedDate] : []), [selectedDate]);
	return <CalendarMultiDatePicker {...rest} selectedDates={selectedDates} />;
});

export const useStartsOnMonday = (): boolean => useAccountContext().account.calendarFirstDay === 1;

/** The visible month: first that of the first selected day, then whatever the arrows or a selection lead to. */
function useViewingDate(first: Date | undefined) {
	const today = useToday();
	const [viewingDate, setViewingDate] = useState(() => startOfMonth(first ?? today));
	const follow = (date: Date) => {
		if (!isSameMonth(date, viewingDate)) setViewingDate(startOfMonth(date));
	};
	return { viewingDate, setViewingDate, follow };
}

interface DefaultProps {
	selectedDate?: Date;
	onSelectDate: (date: Date) => void;
}

export function DefaultCalendarDatePicker({ selectedDate, onSelectDate }: DefaultProps) {
	const { viewingDate, setViewingDate, follow } = useViewingDate(selectedDate);
	return (
		<CalendarDatePicker
			selectedDate={selectedDate}
			viewingDate={viewingDate}
			startsOnMonday={useStartsOnMonday()}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				follow(date);
				onSelectDate(date);
			}}
		/>
	);
}

/** Removes a day from the list or appends it, and passes the new list to `onChange`. */
export const makeOnSelectDate =
	(selectedDates: readonly Date[], onChange?: (dates: Date[]) => void) =>
	(date: Date): Date[] => {
		const index = selectedDates.findIndex((selected) => isSameDay(selected, date));
		const dates =
			index < 0 ? [...selectedDates, date] : selectedDates.filter((_, at) => at !== index);
		onChange?.(dates);
		return dates;
	};

interface DefaultMultiProps {
	selectedDates?: readonly Date[];
	shouldShowCheckmark?: boolean;
	onSelectDate: (dates: Date[]) => void;
}

const none: Date[] = [];

export function DefaultCalendarMultiDatePicker({
	selectedDates = none,
	shouldShowCheckmark,
	onSelectDate,
}: DefaultMultiProps) {
	const { viewingDate, setViewingDate, follow } = useViewingDate(selectedDates[0]);
	return (
		<CalendarMultiDatePicker
			selectedDates={selectedDates}
			viewingDate={viewingDate}
			startsOnMonday={useStartsOnMonday()}
			shouldShowCheckmark={shouldShowCheckmark}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				follow(date);
				makeOnSelectDate(selectedDates, onSelectDate)(date);
			}}
		/>
	);
}
