import { box, circle, type Shape } from "@/components/Picture";

const wave = (x: number, reach: number): Shape => ({
	path: `M${x} ${76 - reach}a${reach * 2} ${reach * 2} 0 0 1 0 ${reach * 2}`,
	line: { color: "#FFFFFF", width: 5 },
});
const tick: Shape = {
	path: "M58 76l14 14 28-30",
	line: { color: "#9CD2B3", width: 7 },
};

/** The reader. Its lights count the steps, and the card enters from below. */
export const readerPicture = (
	lights: number,
	sign: "waves" | "tick",
	hasCard: boolean,
): Shape[] => [
	...(hasCard
		? ([
				{ path: box(24, 120, 112, 112, 10), fill: "#00703C" },
				{ path: box(40, 184, 26, 20, 4), fill: "#9CD2B3" },
				{ path: box(40, 215, 44, 5, 2), fill: "#9CD2B3" },
			] as const)
		: []),
	{ path: box(0, 0, 160, 166, 26), fill: "#101D16" },
	...[0, 1, 2, 3].map(
		(light): Shape => ({
			path: circle(62 + 13 * light, 24, 3.5),
			fill: light < lights ? "#9CD2B3" : "#4A5B51",
		}),
	),
	...(sign === "tick" ? [tick] : [wave(60, 10), wave(70, 17), wave(80, 24), wave(90, 31)]),
	{ path: box(18, 150, 124, 4, 2), fill: "#4A5B51" },
];

/** The phone as a card reader. */
export const phonePicture = (sign: "waves" | "tick"): Shape[] => [
	{ path: box(22, 8, 116, 218, 20), fill: "#101D16" },
	{ path: box(30, 20, 100, 194, 10), fill: "#00703C" },
	...(sign === "tick" ? [tick] : [wave(60, 10), wave(70, 17), wave(80, 24), wave(90, 31)]),
];
