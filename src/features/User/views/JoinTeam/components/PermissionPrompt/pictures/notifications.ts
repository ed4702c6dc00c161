import { box, circle, type Shape } from "@/components/Picture";

/** A phone that shows two notifications. */
export const notificationsPicture: Shape[] = [
	{ path: box(92, 18, 136, 260, 22), fill: "greyBlue--light" },
	{ path: box(99, 25, 122, 260, 16), fill: "surface--background" },
	{ path: box(142, 33, 36, 6, 3), fill: "greyBlue--light" },
	// The day's work behind the notifications.
	{ path: box(111, 176, 98, 30, 8), fill: "white" },
	{ path: box(111, 212, 98, 40, 8), fill: "white" },
	{ path: box(121, 186, 5, 10, 2), fill: "green" },
	{ path: box(132, 188, 52, 6, 3), fill: "greyBlue--light" },
	{ path: box(121, 222, 5, 10, 2), fill: "blue--light" },
	{ path: box(132, 224, 38, 6, 3), fill: "greyBlue--light" },
	{ path: box(80, 112, 160, 50, 12), fill: "green--lighter" },
	{ path: circle(104, 137, 12), fill: "green" },
	{ path: "M98.500 137l4 4 7-8", line: { color: "white", width: 3 } },
	{ path: box(126, 127, 88, 7, 3), fill: "green--dark" },
	{ path: box(126, 140, 60, 7, 3), fill: "green" },
	{ path: box(56, 50, 208, 62, 14), fill: "white" },
	{ path: circle(88, 81, 18), fill: "green" },
	{ path: "M80 86c2-2 2.500-4 2.500-7a5.500 5.500 0 0 1 11 0c0 3 .5 5 2.500 7z", fill: "white" },
	{ path: "M86 90h4", line: { color: "white", width: 3 } },
	{ path: box(118, 68, 122, 8, 4), fill: "heading" },
	{ path: box(118, 84, 88, 8, 4), fill: "greyBlue--light" },
];
