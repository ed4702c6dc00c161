import { box, circle, type Shape } from "@/components/Picture";

/** The size of a phone's screen; what doesn't fit is cut off below. */
export const GRID = [390, 844] as const;

/** All are dark enough for white text above them. */
export const colors = {
	navy: "#10254A",
	darkBlue: "#16305F",
	mediumBlue: "#21447F",
	blue: "#2F5697",
	lightBlue: "#4870AC",
	copper: "#A4552F",
	rust: "#7C3E22",
	green: "#146A47",
	darkGreen: "#0C4E37",
	darkestGreen: "#0A3A30",
	ground: "#0B2A2E",
	soil: "#081D24",
} as const;

type SceneColor = (typeof colors)[keyof typeof colors];

export const shape = (path: string, fill: SceneColor): Shape => ({ path, fill });
export const line = (path: string, color: SceneColor, width: number): Shape => ({
	path,
	line: { color, width },
});

/** Where the sun comes up. */
export const HORIZON = 452;

const skyShapes: Shape[] = [
	shape(box(0, 0, ...GRID), colors.navy),
	shape(circle(250, HORIZON, 330), colors.darkBlue),
	shape(circle(250, HORIZON, 236), colors.mediumBlue),
	shape(circle(250, HORIZON, 150), colors.blue),
	shape(circle(250, HORIZON - 6, 66), colors.copper),
	shape("M0 420c50-34 104-40 160-18s150 20 230-22v90H0z", colors.darkestGreen),
];
const groundShapes: Shape[] = [
	shape(`M0 ${HORIZON}c90-14 260-18 390 4V844H0z`, colors.ground),
	shape("M0 560c120-34 270-30 390 22V844H0z", colors.soil),
];

/** A place of work at dawn: what stands on the horizon, and what lies before it. */
export const scene = (horizonShapes: Shape[], foregroundShapes: Shape[] = []): Shape[] => [
	...skyShapes,
	...horizonShapes,
	...groundShapes,
	...foregroundShapes,
];

/** A place of work inside: what is on the wall, and what stands on the floor. */
export const room = (
	wallColor: SceneColor,
	wallShapes: Shape[],
	floorShapes: Shape[] = [],
): Shape[] => [
	shape(box(0, 0, ...GRID), wallColor),
	...wallShapes,
	shape(box(0, HORIZON + 24, GRID[0], 400), colors.ground),
	shape(box(0, HORIZON + 12, GRID[0], 14), colors.navy),
	...floorShapes,
];

/** A house with its lower edge on the horizon. */
export const house = (x: number, width: number, height: number): Shape[] => {
	const top = HORIZON - height;
	const eighthOfWidth = width / 8;
	return [
		shape(box(x, top, width, height + 20), colors.lightBlue),
		shape(
			`M${x - eighthOfWidth} ${top + 4}L${x + width / 2} ${top - width * 0.42}L${x + width + eighthOfWidth} ${top + 4}z`,
			colors.navy,
		),
		shape(
			box(x + eighthOfWidth, top + eighthOfWidth * 1.2, eighthOfWidth * 2, eighthOfWidth * 2, 2),
			colors.darkBlue,
		),
		shape(
			box(
				x + eighthOfWidth * 5,
				top + eighthOfWidth * 1.2,
				eighthOfWidth * 2,
				eighthOfWidth * 2,
				2,
			),
			colors.darkBlue,
		),
		shape(
			box(
				x + eighthOfWidth * 3.3,
				HORIZON - eighthOfWidth * 2.6,
				eighthOfWidth * 1.4,
				eighthOfWidth * 3.2,
				2,
			),
			colors.rust,
		),
	];
};

/** A tree with its foot on the horizon. */
export const tree = (x: number, height: number): Shape[] => {
	const crownRadius = height * 0.34;
	const crownY = HORIZON - height + crownRadius;
	return [
		line(`M${x} ${HORIZON + 8}V${crownY}`, colors.rust, height * 0.07),
		shape(
			circle(x - crownRadius * 0.55, crownY + crownRadius * 0.35, crownRadius * 0.72),
			colors.darkGreen,
		),
		shape(
			circle(x + crownRadius * 0.6, crownY + crownRadius * 0.3, crownRadius * 0.7),
			colors.darkGreen,
		),
		shape(circle(x, crownY, crownRadius), colors.green),
	];
};
