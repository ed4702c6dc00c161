/*
 * Composes the picture from one group of shapes for the phone and three cards that share a single
 * layout.
 */
import { box, circle, type Shape } from "@/components/Picture";
import type { PicturePart } from "../../components/MovingPicture";

/**
 * Places a card's shapes relative to `x` and `y`, except `symbolPath`, which has absolute
 * coordinates and must be moved along by hand. At (53, 76) the disc is centred on (85, 105), and
 * the symbol is drawn around that point.
 */
const notification = (
	x: number,
	y: number,
	fill: Shape["fill"],
	symbolPath: string,
): PicturePart => ({
	shapes: [
		{ path: box(x, y, 214, 58, 14), fill: "white", line: { color: "border", width: 1.5 } },
		{ path: circle(x + 32, y + 29, 17), fill },
		{ path: symbolPath, line: { color: "white", width: 3.5 } },
		{ path: box(x + 62, y + 16, 124, 8, 4), fill: "heading" },
		{ path: box(x + 62, y + 33, 92, 8, 4), fill: "greyBlue--light" },
	],
	startOffset: [0, -40],
});

/** News of the day come in on a phone. */
export const notificationsPicture: PicturePart[] = [
	{
		shapes: [
			{ path: circle(160, 160, 138), fill: "blue--lightest" },
			{ path: box(94, 30, 132, 262, 24), fill: "heading" },
			{ path: box(101, 37, 118, 248, 17), fill: "green--lightest" },
			{ path: box(142, 46, 36, 7, 3.5), fill: "heading" },
		],
	},
	notification(53, 76, "green", "M79 105l5 5 8-10"),
	notification(53, 142, "blue--light", "M85 162v10l6 4"),
	notification(53, 208, "base-orange--600", "M79 237h12M85 231v12"),
];
