import { box, circle, type Shape } from "@/components/Picture";
import { background, textLine } from "./pictureParts";

const phone: Shape[] = [
	{ path: box(98, 48, 124, 226, 22), fill: "heading" },
	{ path: box(105, 55, 110, 212, 16), fill: "white" },
];
/** A tick in a circle. */
const tick = (x: number, y: number, radius: number): Shape[] => [
	{ path: circle(x, y, radius), fill: "green" },
	{
		path: `M${x - radius * 0.42} ${y + radius * 0.02}l${radius * 0.3} ${radius * 0.32} ${radius * 0.55}-${radius * 0.62}`,
		line: { color: "white", width: radius / 5 },
	},
];

/** A receipt that begins with "paid". */
export const demoComplete: Shape[] = [
	background,
	...phone,
	...tick(160, 118, 34),
	textLine(128, 172, 64, "heading"),
	textLine(120, 192, 80),
	textLine(132, 210, 56),
	{ path: box(118, 234, 84, 22, 8), fill: "green" },
];

/** Who the seller is, and a shield before it. */
export const stripeOnboarding: Shape[] = [
	background,
	{ path: box(52, 92, 190, 128, 14), fill: "white" },
	{ path: box(52, 92, 190, 30, 14), fill: "blue" },
	{ path: circle(92, 158, 20), fill: "green--lighter" },
	{ path: "M66 204a26 24 0 0 1 52 0z", fill: "green--lighter" },
	textLine(134, 144, 84, "heading"),
	textLine(134, 164, 66),
	textLine(134, 184, 76),
	{
		path: "M232 158l38 14v30c0 26-16 42-38 52-22-10-38-26-38-52v-30z",
		fill: "green",
	},
	{ path: "M216 206l12 13 22-25", line: { color: "white", width: 8 } },
];

/** A bank, and money on its way to it. */
export const plaidOnboarding: Shape[] = [
	background,
	{ path: "M84 130l76-46 76 46v14H84z", fill: "blue" },
	...[98, 136, 174, 212].map((x): Shape => ({ path: box(x, 152, 14, 58), fill: "blue--light" })),
	{ path: box(78, 216, 164, 18, 4), fill: "blue" },
	{ path: circle(238, 228, 36), fill: "base-orange--500" },
	{
		path: "M249 217c-14-10-25 6-10 11s21 22-12 10M238 206v44",
		line: { color: "green--dark", width: 6 },
	},
];

/** A phone that takes cards. */
export const paymentsReady: Shape[] = [
	background,
	...phone,
	...[14, 26, 38].map(
		(radius): Shape => ({
			path: `M${160 - radius} ${128 - radius / 2}a${radius * 1.15} ${radius * 1.15} 0 0 1 ${radius * 2} 0`,
			line: { color: "green", width: 6 },
		}),
	),
	...tick(160, 190, 38),
];
