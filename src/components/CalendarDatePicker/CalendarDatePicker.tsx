import { memo, useMemo } from "react";
import { View } from "react-native";
import { useToday } from "@/providers/Account";
import { CalendarDatePickerGrid, type GridProps } from "./CalendarDatePickerGrid";
import { CalendarDatePickerHeader } from "./CalendarDatePickerHeader";
import { useStyles } from "./styles";

interface MultiProps extends GridProps {
	onChangeViewingDate: (date: Date) => void;
}

/** A month in which several days can be selected. The parent holds the selection and the visible month. */
export function CalendarMultiDatePicker({ onChangeViewingDate, ...gridProps }: MultiProps) {
	const styles = useStyles();
	const today = useToday();
	const viewingDate = gridProps.viewingDate ?? gridProps.selectedDates[0] ?? today;
	return (
		<View style={styles.calendar} testID="CalendarMultiDatePicker">
			<CalendarDatePickerHeader
				month={viewingDate.getMonth()}
				year={viewingDate.getFullYear()}
				onChange={onChangeViewingDate}
			/>
			<View style={styles.grid}>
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
