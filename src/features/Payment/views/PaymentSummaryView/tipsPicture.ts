import { box, type Shape } from "@/components/Picture";

const star = (x: number, y: number): Shape => ({
	path: `M${x} ${y - 15}l4.6 9.6 10.6 1.3-7.8 7.2 2 10.5-9.4-5.2-9.4 5.2 2-10.5-7.8-7.2 10.6-1.3z`,
	fill: "base-orange--500",
});
const chip = (x: number, fill: Shape["fill"]): Shape => ({ path: box(x, 82, 20, 14, 7), fill });

/** A hand that holds out a phone with a choice of tips. */
export const tipsPicture: Shape[] = [
	{ path: box(20, 10, 280, 140, 36), fill: "green--lightest" },
	{ path: box(118, 19, 84, 122, 13), fill: "heading" },
	{ path: box(123, 24, 74, 112, 9), fill: "white" },
	star(160, 48),
	{ path: box(136, 68, 48, 6, 3), fill: "greyBlue--light" },
	chip(128, "greyBlue--lightest"),
	chip(150, "green"),
	chip(172, "greyBlue--lightest"),
	{ path: box(132, 106, 56, 16, 6), fill: "green" },
	{ path: box(192, 112, 70, 26, 13), fill: "#E9B18E" },
	{ path: box(180, 100, 36, 13, 6.5), fill: "#E9B18E" },
	{ path: box(252, 106, 48, 38, 8), fill: "blue" },
];
