import { act, renderHook } from "@testing-library/react-native";
import { addMonths } from "date-fns";
import { useSelectedDate } from "@/providers/SessionStore";
import { getNumberOfCells, makeOnSelectDate, useCalendarDatePicker } from ".";
import { buildMonth } from "./monthGrid";

test.each([
	// A February of exactly four weeks, and months that span six.
	[new Date(2026, 1, 9), 6, 7],
	[new Date(2027, 1, 9), 7, 6],
	[new Date(2026, 4, 9), 8, 7],
])("%s takes %i rows in weeks from Sunday and %i from Monday", (month, sunday, monday) => {
	expect([false, true].map((fromMonday) => getNumberOfCells(month, fromMonday))).toEqual([
		sunday,
		monday,
	]);
});

test("coloured days that touch are rounded only at the outer corners of their block", () => {
	const selectedDates = [new Date(2026, 4, 12, 15), new Date(2026, 4, 13)];
	const month = buildMonth({
		viewingDate: new Date(2026, 4),
		startsOnMonday: false,
		selectedDates,
		today: new Date(2026, 4, 14),
	});
	const corners = month
		.flat()
		.filter(({ isSelected }) => isSelected)
		.map((day) => [day.topLeft, day.topRight, day.bottomLeft, day.bottomRight]);
	expect(corners).toEqual([
		[2, 0, 2, 0],
		[0, 2, 0, 2],
	]);
	expect(month[0]?.map(({ date }) => date.getDate())).toEqual([26, 27, 28, 29, 30, 1, 2]);
});

test("choosing a day again takes it out of the list, whatever its time", () => {
	const onChange = jest.fn();
	const [first, second] = [new Date(2026, 4, 12, 15), new Date(2026, 4, 13)];
	expect(makeOnSelectDate([first], onChange)(second)).toEqual([first, second]);
	expect(makeOnSelectDate([first, second])(new Date(2026, 4, 12))).toEqual([second]);
	expect(onChange).toHaveBeenCalledWith([first, second]);
});

test("each time the calendar opens, it shows the month of the selected day", () => {
	const { result } = renderHook(() => ({
		calendar: useCalendarDatePicker(),
		selected: useSelectedDate(),
	}));
	for (const months of [1, 14, 0]) {
		const day = addMonths(new Date(2026, 11, 30), months);
		act(() => result.current.selected[1](day));
		act(() => result.current.calendar[3](true));
		expect(result.current.calendar[4]).toEqual(day);
		act(() => result.current.calendar[3](false));
	}
});
