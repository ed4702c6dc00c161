import { box, type Shape } from "@/components/Picture";

/** A payment card in front of a phone. */
export const paymentsPicture: Shape[] = [
	{ path: box(34, 0, 82, 140, 12), fill: "heading" },
	{ path: box(39, 5, 72, 135, 8), fill: "white" },
	{ path: box(50, 20, 30, 6, 3), fill: "heading" },
	{ path: box(50, 36, 50, 20, 4), fill: "green--lighter" },
	{ path: box(0, 68, 88, 54, 7), fill: "blue" },
	{ path: box(9, 80, 16, 11, 3), fill: "base-orange--500" },
	{ path: box(9, 104, 44, 6, 3), fill: "white" },
];
