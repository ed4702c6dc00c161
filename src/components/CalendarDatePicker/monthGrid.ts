import { addDays, getDaysInMonth, isSameDay, isSameMonth, startOfMonth } from "date-fns";

/** The number of days from the previous month in the first row. */
const daysBefore = (first: Date, startsOnMonday: boolean) =>
	(first.getDay() + (startsOnMonday ? 6 : 0)) % 7;

function countWeeks(viewingDate: Date, startsOnMonday: boolean): number {
	const first = startOfMonth(viewingDate);
	return Math.ceil((getDaysInMonth(first) + daysBefore(first, startsOnMonday)) / 7);
}

/** The number of rows in a month's calendar, including the title and the weekdays. */
export const getNumberOfCells = (viewingDate: Date, startsOnMonday: boolean): number =>
	2 + countWeeks(viewingDate, startsOnMonday);

const RADIUS = 2;

export interface GridDay {
	date: Date;
	inMonth: boolean;
	isSelected: boolean;
	isCurrentDate: boolean;
	topLeft: number;
	topRight: number;
	bottomLeft: number;
	bottomRight: number;
}

interface Month {
	viewingDate: Date;
	startsOnMonday: boolean;
	selectedDates: readonly Date[];
	today: Date;
}

/** The weeks of a month. Adjacent coloured days form one block, with only its outer corners rounded. */
export function buildMonth({
	viewingDate,
	startsOnMonday,
	selectedDates,
	today,
}: Month): GridDay[][] {
	const first = startOfMonth(viewingDate);
	const start = addDays(first, -daysBefore(first, startsOnMonday));
	const weeks = Array.from({ length: countWeeks(first, startsOnMonday) }, (_, row) =>
		Array.from({ length: 7 }, (_, column) => {
			const date = addDays(start, 7 * row + column);
			return {
				date,
				inMonth: isSameMonth(date, first),
				isSelected: selectedDates.some((selected) => isSameDay(selected, date)),
				isCurrentDate: isSameDay(date, today),
			};
		}),
	);
	const isColoured = weeks.map((week) =>
		week.map(({ inMonth, isSelected }) => isSelected || !inMonth),
	);
	return weeks.map((week, row) =>
		week.map((day, column) => {
			const corner = (down: number, right: number) =>
				isColoured[row]?.[column] &&
				!isColoured[row]?.[column + right] &&
				!isColoured[row + down]?.[column]
					? RADIUS
					: 0;
			return {
				...day,
				topLeft: corner(-1, -1),
				topRight: corner(-1, 1),
				bottomLeft: corner(1, -1),
				bottomRight: corner(1, 1),
			};
		}),
	);
}
