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
export function CalendarMultiDatePicker({ onChangeViewingDate, ...gridProps }: MultiProps) {
	const themedStyles = styles();
	const today = useToday();
	const viewingDate = gridProps.viewingDate ?? gridProps.selectedDates[0] ?? today;
	return (
		<View style={themedStyles.calendar} testID="CalendarMultiDatePicker">
			<CalendarDatePickerHeader
				month={viewingDate.getMonth()}
				year={viewingDate.getFullYear()}
				onChange={onChangeViewingDate}
			/>
			<View style={themedStyles.grid}>
				<CalendarDatePickerGrid {...gridProps} viewingDate={viewingDate} />
			</View>
		</View>
	);
}

/** A month in which one day can be selected. */
export const CalendarDatePicker = memo(function CalendarDatePicker({
	selectedDate,
	...pickerProps
}: Omit<MultiProps, "selectedDates"> & { selectedDate?: Date }) {
	const selectedDates = useMemo(() => (selectedDate ? [selectedDate] : []), [selectedDate]);
	return <CalendarMultiDatePicker {...pickerProps} selectedDates={selectedDates} />;
});

export const useStartsOnMonday = (): boolean => useAccountContext().account.calendarFirstDay === 1;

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
	return (
		<CalendarDatePicker
			selectedDate={selectedDate}
			viewingDate={viewingDate}
			startsOnMonday={useStartsOnMonday()}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				showMonthOf(date);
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
			index < 0
				? [...selectedDates, date]
				: selectedDates.filter((_, dateIndex) => dateIndex !== index);
		onChange?.(dates);
		return dates;
	};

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
	return (
		<CalendarMultiDatePicker
			selectedDates={selectedDates}
			viewingDate={viewingDate}
			startsOnMonday={useStartsOnMonday()}
			shouldShowCheckmark={shouldShowCheckmark}
			onChangeViewingDate={setViewingDate}
			onSelectDate={(date) => {
				showMonthOf(date);
				makeOnSelectDate(selectedDates, onSelectDate)(date);
			}}
		/>
	);
}
