import { box, circle, type Shape } from "@/components/Picture";

/** The size of a phone's screen; what doesn't fit is cut off below. */
export const GRID = [390, 844] as const;

/** Dark enough for white text. */
export const ink = {
	night: "#10254A",
	deep: "#16305F",
	dusk: "#21447F",
	blue: "#2F5697",
	haze: "#4870AC",
	copper: "#A4552F",
	rust: "#7C3E22",
	leaf: "#146A47",
	moss: "#0C4E37",
	pine: "#0A3A30",
	ground: "#0B2A2E",
	soil: "#081D24",
} as const;

type Ink = (typeof ink)[keyof typeof ink];

export const shape = (path: string, fill: Ink): Shape => ({ path, fill });
export const line = (path: string, color: Ink, width: number): Shape => ({
	path,
	line: { color, width },
});

/** Where the sun comes up. */
export const HORIZON = 452;

const sky: Shape[] = [
	shape(box(0, 0, ...GRID), ink.night),
	shape(circle(250, HORIZON, 330), ink.deep),
	shape(circle(250, HORIZON, 236), ink.dusk),
	shape(circle(250, HORIZON, 150), ink.blue),
	shape(circle(250, HORIZON - 6, 66), ink.copper),
	shape("M0 420c50-34 104-40 160-18s150 20 230-22v90H0z", ink.pine),
];
const foreground: Shape[] = [
	shape(`M0 ${HORIZON}c90-14 260-18 390 4V844H0z`, ink.ground),
	shape("M0 560c120-34 270-30 390 22V844H0z", ink.soil),
];

/** A place of work at dawn: what stands on the horizon, and what lies before it. */
export const scene = (standing: Shape[], lying: Shape[] = []): Shape[] => [
	...sky,
	...standing,
	...foreground,
	...lying,
];

/** A place of work inside: what is on the wall, and what stands on the floor. */
export const room = (wall: Ink, hanging: Shape[], standing: Shape[] = []): Shape[] => [
	shape(box(0, 0, ...GRID), wall),
	...hanging,
	shape(box(0, HORIZON + 24, GRID[0], 400), ink.ground),
	shape(box(0, HORIZON + 12, GRID[0], 14), ink.night),
	...standing,
];

/** A house with its lower edge on the horizon. */
export const house = (x: number, width: number, height: number): Shape[] => {
	const top = HORIZON - height;
	const unit = width / 8;
	return [
		shape(box(x, top, width, height + 20), ink.haze),
		shape(
			`M${x - unit} ${top + 4}L${x + width / 2} ${top - width * 0.42}L${x + width + unit} ${top + 4}z`,
			ink.night,
		),
		shape(box(x + unit, top + unit * 1.2, unit * 2, unit * 2, 2), ink.deep),
		shape(box(x + unit * 5, top + unit * 1.2, unit * 2, unit * 2, 2), ink.deep),
		shape(box(x + unit * 3.3, HORIZON - unit * 2.6, unit * 1.4, unit * 3.2, 2), ink.rust),
	];
};

/** A tree with its foot on the horizon. */
export const tree = (x: number, height: number): Shape[] => {
	const crown = height * 0.34;
	const middle = HORIZON - height + crown;
	return [
		line(`M${x} ${HORIZON + 8}V${middle}`, ink.rust, height * 0.07),
		shape(circle(x - crown * 0.55, middle + crown * 0.35, crown * 0.72), ink.moss),
		shape(circle(x + crown * 0.6, middle + crown * 0.3, crown * 0.7), ink.moss),
		shape(circle(x, middle, crown), ink.leaf),
	];
};
