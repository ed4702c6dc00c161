import type { Shape } from "@/components/Picture";
import { circle } from "@/components/Picture/paths";

/** A quarter of mown lots from above, at dawn. Larger than most screens, since the film's camera moves over it. */
export const GRID = [520, 900] as const;

const TILT = (-28 * Math.PI) / 180;
const LOT = { width: 108, depth: 126 };
const STREET = 58;
const LOTS_IN_BLOCK = 4;
const STRIPE = 13.5;

type Point = readonly [along: number, across: number];

/** Converts street coordinates to the picture's. */
const place = ([along, across]: Point): Point => [
	260 + along * Math.cos(TILT) - across * Math.sin(TILT),
	400 + along * Math.sin(TILT) + across * Math.cos(TILT),
];
const area = (...corners: Point[]): string =>
	`M${corners.map((corner) => place(corner).map(Math.round).join(" ")).join("L")}z`;
const rectangle = (along: number, across: number, width: number, depth: number) =>
	area(
		[along, across],
		[along + width, across],
		[along + width, across + depth],
		[along, across + depth],
	);

/** Pseudorandom: the picture is the same at every start. */
const chance = (lot: number, what: number) => (Math.sin(lot * 12.9 + what * 78.2) * 43758.5) % 1;
const between = (low: number, high: number, lot: number, what: number) =>
	low + (high - low) * Math.abs(chance(lot, what));

const layers = {
	lawn: [] as string[],
	stripes: [] as string[],
	drives: [] as string[],
	shadows: [] as string[],
	sunnyRoofs: [] as string[],
	brightRoofs: [] as string[],
	duskyRoofs: [] as string[],
	darkRoofs: [] as string[],
	trees: [] as string[],
	crowns: [] as string[],
};

function addHouse(along: number, across: number) {
	const [width, depth, ridge] = [66, 48, 20];
	const middle = across + depth / 2;
	const corners: Point[] = [
		[along, across],
		[along + width, across],
		[along + width, across + depth],
		[along, across + depth],
	];
	const [one, two, three, four] = corners as [Point, Point, Point, Point];
	const left: Point = [along + ridge, middle];
	const right: Point = [along + width - ridge, middle];
	layers.shadows.push(rectangle(along + 7, across + 5, width, depth));
	layers.sunnyRoofs.push(area(one, two, right, left));
	layers.brightRoofs.push(area(one, left, four));
	layers.duskyRoofs.push(area(two, three, right));
	layers.darkRoofs.push(area(four, left, right, three));
}

function addLot(along: number, across: number, isUpper: boolean, lot: number) {
	const { width, depth } = LOT;
	layers.lawn.push(rectangle(along, across, width - 3, depth - 3));
	const isMownAcross = chance(lot, 1) > 0;
	for (let at = STRIPE; at + STRIPE < (isMownAcross ? depth : width); at += 2 * STRIPE)
		layers.stripes.push(
			isMownAcross
				? rectangle(along, across + at, width - 3, STRIPE)
				: rectangle(along + at, across, STRIPE, depth - 3),
		);
	const house = along + between(14, 28, lot, 2);
	const drive = house + between(8, 34, lot, 3);
	layers.drives.push(rectangle(drive, isUpper ? across : across + depth - 32, 17, 30));
	addHouse(house, isUpper ? across + 24 : across + depth - 75);
	for (let tree = 0; tree < between(1, 4, lot, 4); tree++) {
		const garden = isUpper
			? across + between(86, 112, lot, 5 + tree)
			: across + between(10, 38, lot, 5 + tree);
		const [x, y] = place([along + between(12, 94, lot, 9 + tree), garden]).map(Math.round) as [
			number,
			number,
		];
		const radius = Math.round(between(8, 15, lot, 13 + tree));
		layers.shadows.push(circle(x + 4, y + 2, radius));
		layers.trees.push(circle(x, y, radius));
		layers.crowns.push(
			circle(x - Math.round(radius / 4), y - Math.round(radius / 4), Math.round(radius / 2)),
		);
	}
}

const blockWidth = LOTS_IN_BLOCK * LOT.width + STREET;
const blockDepth = 2 * LOT.depth + STREET;
let lot = 0;
for (let row = -2; row <= 2; row++)
	for (let column = -2; column <= 1; column++)
		for (let at = 0; at < 2 * LOTS_IN_BLOCK; at++) {
			const isUpper = at < LOTS_IN_BLOCK;
			const along = column * blockWidth + (at % LOTS_IN_BLOCK) * LOT.width + row * 40 + 150;
			const across = row * blockDepth + (isUpper ? 0 : LOT.depth) - 130;
			const [x, y] = place([along + LOT.width / 2, across + LOT.depth / 2]);
			const isVisible = x > -90 && x < GRID[0] + 90 && y > -90 && y < GRID[1] + 90;
			if (isVisible) addLot(along, across, isUpper, ++lot);
		}

export const neighbourhood: Shape[] = [
	{ path: layers.lawn.join(""), fill: "#2AB878" },
	{ path: layers.stripes.join(""), fill: "#169060" },
	{ path: layers.drives.join(""), fill: "#1C356A" },
	{ path: layers.shadows.join(""), fill: "#0C5648" },
	{ path: layers.sunnyRoofs.join(""), fill: "#A9A8CC" },
	{ path: layers.brightRoofs.join(""), fill: "#8C8FC0" },
	{ path: layers.duskyRoofs.join(""), fill: "#737AB0" },
	{ path: layers.darkRoofs.join(""), fill: "#5C679C" },
	{ path: layers.trees.join(""), fill: "#0A4A48" },
	{ path: layers.crowns.join(""), fill: "#1B7A68" },
];
