import { box, circle, type Shape } from "@/components/Picture";

const finger = (y: number, end: number): Shape => ({
	path: box(96, y, end - 96, 19, 9.5),
	fill: "white",
});

/** A hand that says that all is well. */
export const thumbsUp: Shape[] = [
	{ path: circle(100, 100, 96), fill: "blue--light" },
	{ path: box(40, 80, 26, 76, 5), fill: "green" },
	{
		path: "M72 88c14-4 24-18 26-44 1-14 22-13 23 4 1 14-3 26-7 36v75H84a12 12 0 0 1-12-12z",
		fill: "blue--lightest",
	},
	finger(79, 154),
	finger(100, 158),
	finger(121, 152),
	finger(142, 142),
];
