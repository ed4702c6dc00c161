/*
 * Describes the four illustrations of the benefits slides as plain data: a picture is a list of
 * parts, and a part is a group of shapes with an optional startOffset that the whole group shares.
 * Shapes that belong together, such as the truck's body and wheels, must therefore stay in one
 * part. The small helpers build recurring details at given coordinates, and slides.tsx hands the
 * finished lists to MovingPicture. The lists are made once, when the module loads, so they keep
 * their identity between renders.
 */
import { box, circle, type Shape } from "@/components/Picture";
import type { PicturePart } from "../../components/MovingPicture";

/**
 * One object shared by the four pictures, so a change of its size or colour shows in each of them.
 * It reaches from 22 to 298 in both directions (160 ± 138).
 */
const backgroundCircle: Shape = { path: circle(160, 160, 138), fill: "blue--lightest" };
/**
 * The mark is centred on (x, y), so it takes the same centre as the circle beneath it. For (62,
 * 143) it runs from (55, 143) down to (60, 148) and up to (69, 138), which is 7 to either side and
 * 5 above and below.
 */
const checkmark = (x: number, y: number): Shape => ({
	path: `M${x - 7} ${y}l5 5 9-10`,
	line: { color: "white", width: 4 },
});
/**
 * Stands in for a line of writing: a bar 8 high whose top left corner is (x, y). Without a fill it
 * is grey, like body text; headings and lines on coloured boxes pass their own.
 */
const textLine = (
	x: number,
	y: number,
	width: number,
	fill: Shape["fill"] = "greyBlue--light",
) => ({
	path: box(x, y, width, 8, 4),
	fill,
});

/** The truck pulls up at the first house, and the sun comes up. */
export const welcomePicture: PicturePart[] = [
	{ shapes: [backgroundCircle] },
	{ shapes: [{ path: circle(226, 118, 34), fill: "base-orange--500" }], startOffset: [0, 60] },
	{
		shapes: [
			{ path: "M36 220c60-34 190-34 248 0a138 138 0 0 1-248 0z", fill: "green--lighter" },
			{ path: box(64, 132, 96, 92), fill: "white" },
			{ path: "M50 138l62-50 62 50z", fill: "blue" },
			{ path: box(78, 152, 24, 24, 3), fill: "blue--light" },
			{ path: box(120, 172, 26, 52, 3), fill: "green" },
		],
	},
	{
		shapes: [
			{ path: box(142, 178, 84, 58, 7), fill: "green" },
			{ path: "M226 194h28a8 8 0 0 1 7 4l14 22v16h-49z", fill: "green--dark" },
			{ path: "M234 202h18l10 16h-28z", fill: "blue--lightest" },
			{ path: circle(168, 238, 14), fill: "heading" },
			{ path: circle(250, 238, 14), fill: "heading" },
			{ path: circle(168, 238, 5), fill: "greyBlue--light" },
			{ path: circle(250, 238, 5), fill: "greyBlue--light" },
			{ path: circle(184, 205, 14), fill: "white" },
			{ path: "M178 205l4 5 8-9", line: { color: "green", width: 4 } },
		],
		startOffset: [-130, 0],
	},
];

/** A phone, from which a quote and a payment come. */
export const manageBusinessPicture: PicturePart[] = [
	{
		shapes: [
			backgroundCircle,
			{ path: box(98, 34, 124, 252, 22), fill: "heading" },
			{ path: box(105, 41, 110, 238, 16), fill: "white" },
			textLine(118, 62, 54, "heading"),
			textLine(118, 78, 80),
			{ path: box(118, 100, 84, 44, 8), fill: "green--lightest" },
			{ path: box(118, 232, 84, 28, 8), fill: "green" },
			textLine(144, 242, 32, "white"),
		],
	},
	{
		shapes: [
			{ path: box(34, 112, 136, 62, 12), fill: "blue" },
			{ path: circle(62, 143, 15), fill: "blue--light" },
			checkmark(62, 143),
			textLine(88, 130, 62, "white"),
			textLine(88, 148, 40, "blue--lightest"),
		],
		startOffset: [-60, 0],
	},
	{
		shapes: [
			{ path: box(152, 182, 136, 62, 12), fill: "green--dark" },
			{ path: circle(180, 213, 15), fill: "green" },
			{ path: "M186 206c-9-6-14 4-6 7s4 13-7 7M180 200v26", line: { color: "white", width: 3 } },
			textLine(206, 200, 62, "white"),
			textLine(206, 218, 44, "green--lighter"),
		],
		startOffset: [60, 0],
	},
];

/**
 * The box comes first so that the two lines lie on top of it. Both begin 18 in from the left; for
 * a width of 170 they are 110 and 134 long, so the lower one also leaves 18 free on the right (170
 * - 18 - 134).
 */
const messageBubble = (x: number, y: number, width: number, fill: Shape["fill"]): Shape[] => [
	{ path: box(x, y, width, 50, 14), fill },
	textLine(x + 18, y + 14, width - 60, "white"),
	textLine(x + 18, y + 28, width - 36, "white"),
];

/** Messages that write themselves while the clock runs. */
export const cutAdminWorkPicture: PicturePart[] = [
	{
		shapes: [
			backgroundCircle,
			{ path: circle(160, 104, 56), fill: "white" },
			{ path: circle(160, 104, 46), line: { color: "blue", width: 7 } },
			{ path: "M160 76v28l18 12", line: { color: "blue", width: 7 } },
		],
	},
	{ shapes: messageBubble(40, 160, 170, "blue"), startOffset: [0, 40] },
	{ shapes: messageBubble(110, 202, 170, "green"), startOffset: [0, 40] },
	{ shapes: messageBubble(58, 244, 150, "blue--light"), startOffset: [0, 40] },
];

/**
 * Draws a star whose top point is (x, 226), mixing relative steps with two absolute points that
 * depend on x. For x = 72 it spans 51 to 93, so it is 42 wide; the stars of winWorkPicture stand
 * 44 apart, which leaves a gap of 2. Their spacing must grow with the star, or they overlap. As
 * each star is a part of its own, each has its own start, 26 lower.
 */
const star = (x: number): PicturePart => ({
	shapes: [
		{
			path: `M${x} 226l6.500 13.200 14.500 2.100-10.500 10.200 2.500 14.500L${x} 259.200l-13 6.800 2.500-14.500L${x - 21} 241.300l14.500-2.100z`,
			fill: "base-orange--500",
		},
	],
	startOffset: [0, 26],
});

/** A quote is approved, and a good word follows. */
export const winWorkPicture: PicturePart[] = [
	{
		shapes: [
			backgroundCircle,
			{ path: box(92, 40, 136, 170, 12), fill: "white" },
			textLine(110, 62, 66, "heading"),
			textLine(110, 82, 100),
			textLine(110, 100, 84),
			textLine(110, 118, 94),
			{ path: box(110, 142, 100, 2), fill: "border" },
			textLine(110, 158, 40, "heading"),
			textLine(172, 158, 38, "green"),
		],
	},
	{
		shapes: [{ path: circle(222, 190, 28), fill: "green" }, checkmark(222, 190)],
		startOffset: [0, -30],
	},
	...[72, 116, 160, 204, 248].map(star),
];
