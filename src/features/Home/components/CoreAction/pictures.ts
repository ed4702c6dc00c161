import { box, circle, type Shape } from "@/components/Picture";

const line = (x: number, y: number, width: number, fill: Shape["fill"]): Shape => ({
	path: box(x, y, width, 6, 3),
	fill,
});
const ground: Shape = { path: box(0, 0, 240, 130, 24), fill: "green--lightest" };
const sheet = (x: number, y: number): Shape[] => [
	{ path: box(x + 3, y + 4, 92, 122, 8), fill: "#03291A1F" },
	{ path: box(x, y, 92, 122, 8), fill: "white" },
	line(x + 12, y + 14, 36, "heading"),
	line(x + 12, y + 32, 68, "greyBlue--light"),
	line(x + 12, y + 46, 52, "greyBlue--light"),
	line(x + 12, y + 60, 60, "greyBlue--light"),
];

/** A quote, and the client's yes to it. */
export const quotePicture: Shape[] = [
	ground,
	...sheet(64, 4),
	{ path: box(76, 88, 68, 24, 6), fill: "green" },
	line(92, 97, 36, "white"),
	{ path: circle(166, 40, 23), fill: "base-orange--500" },
	{ path: "M156 41l7 8 14-16", line: { color: "white", width: 5 } },
];

/** An invoice, and the card that pays it. */
export const invoicePicture: Shape[] = [
	ground,
	...sheet(56, 4),
	line(68, 84, 26, "heading"),
	{ path: box(112, 70, 84, 54, 8), fill: "blue" },
	{ path: box(112, 81, 84, 9), fill: "heading" },
	{ path: box(122, 101, 16, 11, 3), fill: "base-orange--500" },
	line(146, 104, 36, "white"),
];

/** A computer with the day on it, and a cup beside it. */
export const sentPicture: Shape[] = [
	{ path: box(62, 24, 150, 96, 8), fill: "heading" },
	{ path: box(68, 30, 138, 84, 4), fill: "white" },
	{ path: box(78, 40, 34, 30, 4), fill: "green--lighter" },
	{ path: box(120, 40, 34, 52, 4), fill: "blue" },
	{ path: box(162, 40, 34, 22, 4), fill: "base-orange--500" },
	{ path: box(78, 78, 34, 26, 4), fill: "base-orange--500" },
	{ path: box(162, 70, 34, 34, 4), fill: "green--lighter" },
	{ path: box(46, 120, 182, 9, 4), fill: "greyBlue--light" },
	{ path: box(242, 92, 34, 37, 7), fill: "green" },
	{ path: "M276 101h5a8 8 0 0 1 0 16h-5", line: { color: "green", width: 5 } },
	{
		path: "M252 84c-5-7 5-9 0-16M266 84c-5-7 5-9 0-16",
		line: { color: "greyBlue--light", width: 3 },
	},
];
