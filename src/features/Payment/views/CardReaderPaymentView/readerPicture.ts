import { box, circle, type Shape } from "@/components/Picture";

/** Waves ask for a card. */
type Sign = "waves" | "tick";

const createWave = (x: number, height: number): Shape => ({
	path: `M${x} ${76 - height}a${height * 2} ${height * 2} 0 0 1 0 ${height * 2}`,
	line: { color: "#FFFFFF", width: 5 },
});

const signShapes: Record<Sign, Shape[]> = {
	waves: [createWave(60, 10), createWave(70, 17), createWave(80, 24), createWave(90, 31)],
	tick: [{ path: "M58 76l14 14 28-30", line: { color: "#9CD2B3", width: 7 } }],
};

const cardShapes: Shape[] = [
	{ path: box(24, 120, 112, 112, 10), fill: "#00703C" },
	{ path: box(40, 184, 26, 20, 4), fill: "#9CD2B3" },
	{ path: box(40, 215, 44, 5, 2), fill: "#9CD2B3" },
];

interface ReaderPictureOptions {
	/** How many of the four lights are on. */
	lights: number;
	sign: Sign;
	/** A card enters from below. */
	hasCard?: boolean;
}

/** The card reader. Its lights count the steps until it is ready, and then those of the payment. */
export function readerPicture({ lights, sign, hasCard = false }: ReaderPictureOptions): Shape[] {
	const lightShapes = [0, 1, 2, 3].map(
		(index): Shape => ({
			path: circle(62 + 13 * index, 24, 3.5),
			fill: index < lights ? "#9CD2B3" : "#4A5B51",
		}),
	);
	return [
		...(hasCard ? cardShapes : []),
		{ path: box(0, 0, 160, 166, 26), fill: "#101D16" },
		...lightShapes,
		...signShapes[sign],
		{ path: box(18, 150, 124, 4, 2), fill: "#4A5B51" },
	];
}

/** The phone as a card reader. */
export const phonePicture = (sign: Sign): Shape[] => [
	{ path: box(22, 8, 116, 218, 20), fill: "#101D16" },
	{ path: box(30, 20, 100, 194, 10), fill: "#00703C" },
	...signShapes[sign],
];
