import { isSameDay } from "date-fns";

/** Removes a day from the list or appends it, and passes the new list to `onChange`. */
export const makeOnSelectDate =
	(selectedDates: readonly Date[], onChange?: (dates: Date[]) => void) =>
	(date: Date): Date[] => {
		const index = selectedDates.findIndex((selectedDate) => isSameDay(selectedDate, date));
		const isSelected = index >= 0;
		const newDates = isSelected
			? selectedDates.filter((_, dateIndex) => dateIndex !== index)
			: [...selectedDates, date];
		onChange?.(newDates);
		return newDates;
	};
