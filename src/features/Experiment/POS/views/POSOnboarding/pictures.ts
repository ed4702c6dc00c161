import { box, circle, type Shape } from "@/components/Picture";
import { background, textLine } from "../../components/POSPicture/pictureParts";

const card: Shape = {
	path: box(38, 44, 244, 232, 18),
	fill: "white",
	line: { color: "border", width: 2 },
};
const tick = (x: number, y: number): Shape => ({
	path: `M${x - 6} ${y}l5 5 8-9`,
	line: { color: "white", width: 3.5 },
});

/** A phone takes the payment of a card that is held to it. */
const drawPayment = (phone: Shape[]): Shape[] => [
	background,
	...phone,
	...[12, 24, 36].map((radius) => ({
		path: `M${160 - radius} ${172 - radius / 2}a${radius * 1.15} ${radius * 1.15} 0 0 1 ${radius * 2} 0`,
		line: { color: "green" as const, width: 6 },
	})),
	textLine(134, 196, 52, "heading"),
	{ path: box(122, 236, 76, 34, 9), fill: "green" },
	textLine(142, 248, 36, "white"),
	{ path: box(88, 32, 144, 90, 12), fill: "blue" },
	{ path: box(88, 50, 144, 17, 0), fill: "blue--dark" },
	{ path: box(102, 82, 26, 19, 5), fill: "base-orange--500" },
	textLine(176, 92, 42, "blue--light"),
];

/** An iPhone: with an island for the camera, and round corners. */
export const payingWithIPhone = drawPayment([
	{ path: box(94, 84, 132, 216, 26), fill: "heading" },
	{ path: box(101, 91, 118, 202, 20), fill: "white" },
]);
/** An Android phone: with sharper corners, and a little broader. */
export const payingWithAndroid = drawPayment([
	{ path: box(90, 84, 140, 216, 14), fill: "heading" },
	{ path: box(97, 93, 126, 196, 6), fill: "white" },
]);

interface ServiceRow {
	y: number;
	nameWidth: number;
	isTicked: boolean;
}

/** A service's name, its price in a frame, and a box to tick. */
const serviceRow = ({ y, nameWidth, isTicked }: ServiceRow): Shape[] => [
	textLine(58, y + 14, nameWidth, isTicked ? "heading" : "greyBlue--light"),
	{
		path: box(176, y, 52, 36, 7),
		line: { color: "greyBlue--light", width: 2.5 },
	},
	textLine(190, y + 14, 26, isTicked ? "heading" : "greyBlue--light"),
	...(isTicked
		? [{ path: box(240, y + 6, 25, 25, 7), fill: "green" as const }, tick(252, y + 19)]
		: [{ path: box(241, y + 7, 23, 23, 6), line: { color: "green" as const, width: 2.5 } }]),
];

/** Services with their prices, of which two are ticked. */
export const services: Shape[] = [
	background,
	card,
	textLine(104, 62, 112, "heading"),
	{ path: "M58 92h204", line: { color: "border", width: 2 } },
	...serviceRow({ y: 106, nameWidth: 88, isTicked: true }),
	...serviceRow({ y: 150, nameWidth: 70, isTicked: true }),
	...serviceRow({ y: 194, nameWidth: 96, isTicked: false }),
	{ path: "M64 250v14M57 257h14", line: { color: "green", width: 4 } },
	textLine(82, 253, 66, "green"),
];

interface ClientRow {
	y: number;
	colour: Shape["fill"];
	nameWidth: number;
	hasPaid: boolean;
}

/** A client's portrait, the name above the address, and a tick or the amount due. */
const clientRow = ({ y, colour, nameWidth, hasPaid }: ClientRow): Shape[] => [
	{ path: circle(72, y, 17), fill: colour },
	{ path: circle(72, y - 4, 5.5), fill: "white" },
	{ path: `M61 ${y + 10}a11 8 0 0 1 22 0z`, fill: "white" },
	textLine(100, y - 11, nameWidth, "heading"),
	textLine(100, y + 4, nameWidth - 24),
	...(hasPaid
		? [{ path: circle(250, y, 12), fill: "green" as const }, tick(249, y)]
		: [textLine(228, y - 4, 34, "greyBlue--light")]),
];

/** Clients, and who of them has paid. */
export const clients: Shape[] = [
	background,
	card,
	...clientRow({ y: 80, colour: "blue", nameWidth: 92, hasPaid: true }),
	...clientRow({ y: 134, colour: "green--dark", nameWidth: 74, hasPaid: true }),
	...clientRow({ y: 188, colour: "base-orange--500", nameWidth: 104, hasPaid: false }),
	...clientRow({ y: 242, colour: "blue--dark", nameWidth: 82, hasPaid: true }),
];
