import { addDays, getDaysInMonth, isSameDay, isSameMonth, startOfMonth } from "date-fns";

/** The number of days from the previous month in the first row. */
const countLeadingDays = (firstOfMonth: Date, startsOnMonday: boolean) =>
	(firstOfMonth.getDay() + (startsOnMonday ? 6 : 0)) % 7;

function countWeeks(viewingDate: Date, startsOnMonday: boolean): number {
	const firstOfMonth = startOfMonth(viewingDate);
	return Math.ceil(
		(getDaysInMonth(firstOfMonth) + countLeadingDays(firstOfMonth, startsOnMonday)) / 7,
	);
}

/** The number of rows in a month's calendar, including the title and the weekdays. */
export const getNumberOfCells = (viewingDate: Date, startsOnMonday: boolean): number =>
	2 + countWeeks(viewingDate, startsOnMonday);

const CORNER_RADIUS = 2;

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

interface MonthOptions {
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
}: MonthOptions): GridDay[][] {
	const firstOfMonth = startOfMonth(viewingDate);
	const gridStart = addDays(firstOfMonth, -countLeadingDays(firstOfMonth, startsOnMonday));
	const weeks = Array.from({ length: countWeeks(firstOfMonth, startsOnMonday) }, (_, row) =>
		Array.from({ length: 7 }, (_, column) => {
			const date = addDays(gridStart, 7 * row + column);
			return {
				date,
				inMonth: isSameMonth(date, firstOfMonth),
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
			const getCornerRadius = (rowOffset: number, columnOffset: number) => {
				const isOuterCorner =
					isColoured[row]?.[column] &&
					!isColoured[row]?.[column + columnOffset] &&
					!isColoured[row + rowOffset]?.[column];
				return isOuterCorner ? CORNER_RADIUS : 0;
			};
			return {
				...day,
				topLeft: getCornerRadius(-1, -1),
				topRight: getCornerRadius(-1, 1),
				bottomLeft: getCornerRadius(1, -1),
				bottomRight: getCornerRadius(1, 1),
			};
		}),
	);
}
