import { box, circle, type Shape } from "@/components/Picture";

type Fill = Shape["fill"];

const ground: Shape = { path: box(20, 10, 280, 180, 40), fill: "blue--lightest" };
const line = (x: number, y: number, width: number, fill: Fill = "greyBlue--light"): Shape => ({
	path: box(x, y, width, 7, 3.5),
	fill,
});
const tick = (x: number, y: number, radius = 22, fill: Fill = "green"): Shape[] => [
	{ path: circle(x, y, radius), fill },
	{
		path: `M${x - radius * 0.42} ${y + radius * 0.02}l${radius * 0.3} ${radius * 0.32} ${radius * 0.55}-${radius * 0.62}`,
		line: { color: "white", width: radius / 5 },
	},
];
const dollar = (x: number, y: number, color: "white" | "green--dark" = "white"): Shape => ({
	path: `M${x + 8} ${y - 8}c-11-8-19 5-8 9s5 17-9 8M${x} ${y - 16}v32`,
	line: { color, width: 4 },
});
const phone = (x: number, y: number, height = 150): Shape[] => [
	{ path: box(x, y, height * 0.52, height, 13), fill: "heading" },
	{ path: box(x + 5, y + 5, height * 0.52 - 10, height - 10, 9), fill: "white" },
];
const card = (x: number, y: number, fill: Fill = "blue"): Shape[] => [
	{ path: box(x, y, 104, 66, 9), fill },
	{ path: box(x + 10, y + 14, 18, 13, 3), fill: "base-orange--500" },
	line(x + 10, y + 44, 50, "white"),
];
const bank = (x: number, y: number): Shape[] => [
	{ path: `M${x} ${y + 34}l54-32 54 32v10h-108z`, fill: "blue" },
	...[12, 36, 60, 84].map(
		(dx): Shape => ({ path: box(x + dx, y + 50, 12, 40), fill: "blue--light" }),
	),
	{ path: box(x - 4, y + 94, 116, 12, 3), fill: "blue" },
];
const waves = (x: number, y: number): Shape[] =>
	[10, 20, 30].map((radius) => ({
		path: `M${x + radius * 0.7} ${y - radius * 0.7}a${radius} ${radius} 0 0 1 0 ${radius * 1.4}`,
		line: { color: "green", width: 5 },
	}));
const bill = (x: number, y: number): Shape[] => [
	{ path: box(x, y, 92, 122, 9), fill: "white" },
	line(x + 12, y + 16, 40, "heading"),
	line(x + 12, y + 32, 66),
	line(x + 12, y + 46, 54),
	line(x + 12, y + 60, 62),
	{ path: box(x + 12, y + 88, 68, 20, 6), fill: "green" },
];

/** A form about the business, and a lock on it. */
export const launch: Shape[] = [
	ground,
	...bill(92, 36),
	{ path: circle(204, 118, 36), fill: "green--dark" },
	{ path: "M194 114v-8a10 10 0 0 1 20 0v8", line: { color: "white", width: 5 } },
	{ path: box(188, 112, 32, 25, 5), fill: "white" },
];
/** A bill is paid on a phone. */
export const chargesEnabled: Shape[] = [
	ground,
	...phone(120, 24),
	line(136, 46, 30, "heading"),
	line(136, 60, 46),
	{ path: box(134, 134, 50, 20, 6), fill: "green" },
	...tick(200, 62, 28),
];
export const addYourBank: Shape[] = [
	ground,
	...bank(70, 44),
	{ path: circle(222, 106, 30), fill: "green" },
	{ path: "M222 92v28M208 106h28", line: { color: "white", width: 6 } },
];
export const welcome: Shape[] = [
	ground,
	...bank(60, 44),
	{ path: circle(214, 72, 22), fill: "base-orange--500" },
	dollar(214, 72, "green--dark"),
	...tick(226, 130, 30),
];

/** A message with a bill in it, and the answer: paid. */
export const paymentsMessaging: Shape[] = [
	ground,
	...phone(116, 20, 160),
	{ path: box(66, 46, 118, 46, 12), fill: "blue" },
	line(80, 60, 70, "white"),
	line(80, 74, 46, "blue--lightest"),
	{ path: box(150, 106, 112, 46, 12), fill: "green" },
	...tick(174, 129, 13, "green--dark"),
	line(196, 119, 50, "white"),
	line(196, 133, 32, "green--lighter"),
];
export const hero: Shape[] = [ground, ...bill(88, 36), ...card(158, 88), ...tick(246, 62, 20)];
export const streamlinedPayments: Shape[] = [
	ground,
	...bill(64, 38),
	{ path: "M170 100h42M200 86l14 14-14 14", line: { color: "heading", width: 6 } },
	{ path: circle(250, 100, 27), fill: "green" },
	dollar(250, 100),
];
export const cardReader: Shape[] = [
	ground,
	...card(66, 66),
	...waves(182, 100),
	{ path: box(220, 52, 52, 94, 12), fill: "heading" },
	{ path: box(228, 62, 36, 30, 4), fill: "green--lighter" },
];
export const getPaidAnytime: Shape[] = [
	ground,
	...phone(82, 26),
	{ path: box(96, 122, 50, 20, 6), fill: "green" },
	{ path: circle(220, 98, 44), fill: "white" },
	{ path: circle(220, 98, 36), line: { color: "blue", width: 6 } },
	{ path: "M220 76v22l14 10", line: { color: "blue", width: 6 } },
];
export const tapToPay: Shape[] = [
	ground,
	...card(60, 68),
	...waves(178, 100),
	...phone(216, 36, 130),
];
export const automaticPayment: Shape[] = [
	ground,
	...card(76, 68),
	{ path: "M238 62a42 42 0 1 0 12 38M240 38v26h-26", line: { color: "green", width: 7 } },
	dollar(214, 100, "green--dark"),
];
export const acceptTips: Shape[] = [
	ground,
	...phone(120, 24),
	{ path: box(134, 44, 50, 18, 6), fill: "greyBlue--lightest" },
	{ path: box(134, 70, 50, 18, 6), fill: "green" },
	{ path: box(134, 96, 50, 18, 6), fill: "greyBlue--lightest" },
	{
		path: "M228 118c-26-18-30-30-22-38s18-4 22 5c4-9 14-13 22-5s4 20-22 38z",
		fill: "base-orange--500",
	},
];
