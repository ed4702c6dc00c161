/*
 * Builds the drawing for the welcome screen on a 320 by 320 grid, which the view scales to the
 * space it has. Shapes are listed from back to front: backdrop, phone, payments, card, receipt and
 * check mark.
 */
import { box, circle, type Shape } from "@/components/Picture";

/**
 * `y` is the middle of the row: the bar is 8 high and starts 4 above it, level with the dot.
 * `paymentRow(198, 50)` ends at 202, inside the screen's right edge at 219.
 */
const paymentRow = (y: number, width: number): Shape[] => [
	{ path: circle(138, y, 7), fill: "green--lighter" },
	{ path: box(152, y - 4, width, 8, 4), fill: "greyBlue--light" },
];

/** A phone full of payments, and the client's receipt. */
export const welcomePicture: Shape[] = [
	{ path: circle(160, 164, 146), fill: "blue--lightest" },
	{ path: box(104, 30, 122, 250, 22), fill: "heading" },
	{ path: box(111, 37, 108, 236, 16), fill: "white" },
	{ path: box(124, 56, 44, 9, 4.5), fill: "heading" },
	{ path: box(124, 76, 82, 52, 8), fill: "green" },
	{ path: box(134, 88, 30, 7, 3.5), fill: "green--lighter" },
	{ path: box(134, 103, 52, 12, 4), fill: "white" },
	...paymentRow(150, 44),
	...paymentRow(174, 34),
	...paymentRow(198, 50),
	...paymentRow(222, 38),
	{ path: box(34, 176, 108, 66, 10), fill: "blue" },
	{ path: box(34, 190, 108, 13, 0), fill: "blue--dark" },
	{ path: box(46, 214, 20, 14, 4), fill: "base-orange--500" },
	{
		path: "M206 132h70v96l-11.700-9-11.600 9-11.700-9-11.700 9-11.600-9-11.700 9z",
		fill: "white",
	},
	{ path: box(218, 146, 30, 7, 3.5), fill: "heading" },
	{ path: box(218, 162, 46, 6, 3), fill: "greyBlue--light" },
	{ path: box(218, 176, 38, 6, 3), fill: "greyBlue--light" },
	{ path: circle(268, 132, 20), fill: "green" },
	{ path: "M259 132l7 7 12-13", line: { color: "white", width: 5 } },
];
