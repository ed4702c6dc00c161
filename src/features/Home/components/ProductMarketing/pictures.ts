import { box, circle, type Shape } from "@/components/Picture";

const line = (
	x: number,
	y: number,
	width: number,
	fill: Shape["fill"] = "greyBlue--light",
): Shape => ({
	path: box(x, y, width, 6, 3),
	fill,
});
const star = (x: number, y: number): Shape => ({
	path: `M${x} ${y - 9}l2.800 5.700 6.300 0.900-4.600 4.400 1.100 6.300-5.600-3-5.600 3 1.100-6.300-4.600-4.400 6.300-0.900z`,
	fill: "base-orange--500",
});
const sheet = (height: number): Shape[] => [
	{ path: box(3, 5, 134, height, 10), fill: "#03291A1F" },
	{ path: box(0, 0, 134, height, 10), fill: "white" },
];

/** A bar chart whose columns grow. */
export const desktopHomePicture: Shape[] = [
	...sheet(136),
	line(14, 16, 48, "heading"),
	{ path: box(14, 88, 18, 34, 3), fill: "green--lighter" },
	{ path: box(42, 70, 18, 52, 3), fill: "green--lighter" },
	{ path: box(70, 56, 18, 66, 3), fill: "blue" },
	{ path: box(98, 36, 18, 86, 3), fill: "green" },
];
/** A client's review with its stars. */
export const reviewsPicture: Shape[] = [
	...sheet(136),
	{ path: circle(28, 30, 13), fill: "green--lighter" },
	line(50, 20, 46, "heading"),
	line(50, 34, 30),
	...[26, 47, 68, 89, 110].map((x) => star(x, 66)),
	line(14, 90, 104),
	line(14, 104, 86),
	line(14, 118, 96),
];
/** A newsletter with a picture. */
export const campaignsPicture: Shape[] = [
	...sheet(136),
	{ path: box(12, 12, 110, 48, 6), fill: "green" },
	{ path: "M30 52l18-22 14 16 10-10 20 16z", fill: "green--lighter" },
	line(12, 72, 74, "heading"),
	line(12, 88, 104),
	{ path: box(12, 106, 52, 18, 5), fill: "blue" },
];
/** The members of a community. */
export const communityPicture: Shape[] = [
	...["green", "blue", "base-orange--500", "green--lighter", "greyBlue--light"].map(
		(fill, index): Shape => ({
			path: circle(19 + index * 38, 19, 16),
			fill: fill as Shape["fill"],
		}),
	),
	...[0, 1, 2, 3, 4].flatMap((index): Shape[] => [
		{ path: circle(19 + index * 38, 14, 5), fill: "white" },
		{ path: `M${9 + index * 38} 29a10 9 0 0 1 20 0z`, fill: "white" },
	]),
];
