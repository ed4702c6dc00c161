import { box, circle, type Shape } from "@/components/Picture";

/** A phone's screen on which the app stands out. */
const phone: Shape[] = [
	{ path: box(50, 6, 100, 148, 14), fill: "greyBlue--lightest" },
	{ path: box(58, 18, 84, 124, 6), fill: "white" },
];
const pin = (x: number, y: number): Shape[] => [
	{ path: `M${x} ${y + 30}c-14-17-21-27-21-37a21 21 0 0 1 42 0c0 10-7 20-21 37z`, fill: "green" },
	{ path: circle(x, y - 7, 8), fill: "white" },
];
/** One answer of a question: a circle, and a line in place of its text. */
const answer = (y: number): Shape[] => [
	{ path: circle(70, y + 3, 5), fill: "greyBlue--light" },
	{ path: box(82, y, 38, 6, 3), fill: "greyBlue--light" },
];
const selectedAnswer = (y: number): Shape[] => [
	{ path: circle(70, y + 3, 5), fill: "green" },
	{ path: box(82, y, 46, 6, 3), fill: "green" },
];

/** The question of an iPhone: "Always" is the last answer. */
export const LocationPermissionsOverlaySVG: Shape[] = [
	...phone,
	...pin(100, 50),
	...answer(94),
	...answer(108),
	...selectedAnswer(122),
];

/** Android's settings: "all the time" is the first answer. */
export const LocationPermissionsOverlayAndroidSVG: Shape[] = [
	...phone,
	...pin(100, 50),
	...selectedAnswer(94),
	...answer(108),
	...answer(122),
];

/** A person who walks. */
export const PhysicalActivityOverlaySVG: Shape[] = [
	...phone,
	{ path: circle(104, 42, 9), fill: "green" },
	{
		path: "M102 58l-4 26 12 14 4 22M98 84l-8 18-14 12M100 62l-16 10-4 14M104 62l12 14 14 2",
		line: { color: "green", width: 7 },
	},
];
