import { box, circle, type Shape } from "@/components/Picture";

const ground: Shape = { path: circle(160, 160, 150), fill: "blue--lightest" };
const card = (height: number): Shape[] => [
	{
		path: box(38, 160 - height / 2, 244, height, 18),
		fill: "white",
		line: { color: "border", width: 2 },
	},
];
const line = (x: number, y: number, width: number, fill: Shape["fill"] = "greyBlue--light") => ({
	path: box(x, y, width, 9, 4.5),
	fill,
});
const tick = (x: number, y: number): Shape => ({
	path: `M${x - 6} ${y}l5 5 8-9`,
	line: { color: "white", width: 3.5 },
});

/** A phone takes the payment of a card that is held to it. */
const paying = (phone: Shape[]): Shape[] => [
	ground,
	...phone,
	...[12, 24, 36].map((radius) => ({
		path: `M${160 - radius} ${172 - radius / 2}a${radius * 1.15} ${radius * 1.15} 0 0 1 ${radius * 2} 0`,
		line: { color: "green" as const, width: 6 },
	})),
	line(134, 196, 52, "heading"),
	{ path: box(122, 236, 76, 34, 9), fill: "green" },
	line(142, 248, 36, "white"),
	{ path: box(88, 32, 144, 90, 12), fill: "blue" },
	{ path: box(88, 50, 144, 17, 0), fill: "blue--dark" },
	{ path: box(102, 82, 26, 19, 5), fill: "base-orange--500" },
	line(176, 92, 42, "blue--light"),
];

/** An iPhone: with an island for the camera, and round corners. */
export const payingWithIPhone = paying([
	{ path: box(94, 84, 132, 216, 26), fill: "heading" },
	{ path: box(101, 91, 118, 202, 20), fill: "white" },
]);
/** An Android phone: with sharper corners, and a little broader. */
export const payingWithAndroid = paying([
	{ path: box(90, 84, 140, 216, 14), fill: "heading" },
	{ path: box(97, 93, 126, 196, 6), fill: "white" },
]);

const service = (y: number, width: number, isTicked: boolean): Shape[] => [
	line(58, y + 14, width, isTicked ? "heading" : "greyBlue--light"),
	{
		path: box(176, y, 52, 36, 7),
		line: { color: "greyBlue--light", width: 2.5 },
	},
	line(190, y + 14, 26, isTicked ? "heading" : "greyBlue--light"),
	...(isTicked
		? [{ path: box(240, y + 6, 25, 25, 7), fill: "green" as const }, tick(252, y + 19)]
		: [{ path: box(241, y + 7, 23, 23, 6), line: { color: "green" as const, width: 2.5 } }]),
];

/** Services with their prices, of which two are ticked. */
export const services: Shape[] = [
	ground,
	...card(232),
	line(104, 62, 112, "heading"),
	{ path: "M58 92h204", line: { color: "border", width: 2 } },
	...service(106, 88, true),
	...service(150, 70, true),
	...service(194, 96, false),
	{ path: "M64 250v14M57 257h14", line: { color: "green", width: 4 } },
	line(82, 253, 66, "green"),
];

const client = (y: number, colour: Shape["fill"], width: number, isPaid: boolean): Shape[] => [
	{ path: circle(72, y, 17), fill: colour },
	{ path: circle(72, y - 4, 5.5), fill: "white" },
	{ path: `M61 ${y + 10}a11 8 0 0 1 22 0z`, fill: "white" },
	line(100, y - 11, width, "heading"),
	line(100, y + 4, width - 24),
	...(isPaid
		? [{ path: circle(250, y, 12), fill: "green" as const }, tick(249, y)]
		: [line(228, y - 4, 34, "greyBlue--light")]),
];

/** Clients, and who of them has paid. */
export const clients: Shape[] = [
	ground,
	...card(232),
	...client(80, "blue", 92, true),
	...client(134, "green--dark", 74, true),
	...client(188, "base-orange--500", 104, false),
	...client(242, "blue--dark", 82, true),
];
