/*
 * Holds the drawings for the two experience cards as lists of shapes on a 130 by 130 grid, listed
 * from back to front. The phone spans 26 to 130 vertically, so it reaches the grid's lower edge.
 */
import { box, circle, type Shape } from "@/components/Picture";

/** A phone that a card has just paid. */
export const paymentPicture: Shape[] = [
	{ path: box(34, 26, 62, 104, 12), fill: "heading" },
	{ path: box(39, 31, 52, 94, 8), fill: "white" },
	{ path: circle(65, 84, 17), fill: "green" },
	{ path: "M57 84l6 6 11-12", line: { color: "white", width: 4.5 } },
	{ path: box(26, 8, 78, 46, 7), fill: "blue" },
	{ path: box(26, 17, 78, 9, 0), fill: "blue--dark" },
	{ path: box(34, 34, 14, 10, 3), fill: "base-orange--500" },
];

/**
 * Days are 16 by 13 with gaps of 8, hence the steps of 24 across and 21 down. The second row has
 * two days, as the quote covers the third place.
 */
const calendarDay = (x: number, y: number, fill: Shape["fill"]) => ({
	path: box(x, y, 16, 13, 3),
	fill,
});

/** A calendar with a week's work, and a quote in front of it. */
export const planningPicture: Shape[] = [
	{ path: box(14, 20, 80, 74, 9), fill: "white" },
	{ path: "M23 20h62a9 9 0 0 1 9 9v9H14v-9a9 9 0 0 1 9-9z", fill: "blue" },
	{ path: "M33 13v12M75 13v12", line: { color: "heading", width: 5 } },
	calendarDay(22, 46, "green--lighter"),
	calendarDay(46, 46, "blue--light"),
	calendarDay(70, 46, "greyBlue--light"),
	calendarDay(22, 67, "blue--light"),
	calendarDay(46, 67, "green--lighter"),
	{ path: box(58, 56, 50, 56, 7), fill: "green" },
	{ path: box(66, 66, 24, 5, 2.5), fill: "white" },
	{ path: box(66, 77, 34, 4, 2), fill: "green--lighter" },
	{ path: box(66, 86, 28, 4, 2), fill: "green--lighter" },
	{ path: box(80, 98, 20, 5, 2.5), fill: "white" },
];
