import type { Shape } from "@/components/Picture";
import { circle } from "@/components/Picture/paths";
import { area, rectangle, type StreetPoint, toPicturePoint } from "./streetGrid";

/** Larger than most screens, since the film's camera moves over it. */
export const GRID = [520, 900] as const;

/** A block has two rows of lots, back to back, and streets around it. */
const LOTS_IN_ROW = 4;
const LOT_WIDTH = 108;
const LOT_DEPTH = 126;
const STREET_WIDTH = 58;
const BLOCK_WIDTH = LOTS_IN_ROW * LOT_WIDTH + STREET_WIDTH;
const BLOCK_DEPTH = 2 * LOT_DEPTH + STREET_WIDTH;

const SPACE_BETWEEN_LAWNS = 3;
const LAWN_WIDTH = LOT_WIDTH - SPACE_BETWEEN_LAWNS;
const LAWN_DEPTH = LOT_DEPTH - SPACE_BETWEEN_LAWNS;
const MOWN_STRIPE_WIDTH = 13.5;

const HOUSE_WIDTH = 66;
const HOUSE_DEPTH = 48;
/** From the roof's ridge to the walls at its ends. */
const RIDGE_INSET = 20;

interface Lot {
	/** Decides what the lot looks like. */
	number: number;
	along: number;
	across: number;
	/** In a block's first row, the street is above the lot and the garden below; in the second it's the reverse. */
	isInFirstRow: boolean;
}

/** What varies from lot to lot. A lot has up to four trees, so each fact about trees takes four numbers. */
const variations = {
	mowingDirection: 1,
	housePosition: 2,
	drivewayPosition: 3,
	treeCount: 4,
	treeAcross: 5,
	treeAlong: 9,
	treeRadius: 13,
};

/** Between -1 and 1. It looks random, but is the same at every start. */
const pseudoRandom = (lot: Lot, variation: number): number =>
	(Math.sin(lot.number * 12.9 + variation * 78.2) * 43758.5) % 1;

function pseudoRandomBetween(
	[min, max]: readonly [min: number, max: number],
	lot: Lot,
	variation: number,
): number {
	return min + (max - min) * Math.abs(pseudoRandom(lot, variation));
}

/** The paths of everything that has the same colour. */
const paths = {
	lawns: [] as string[],
	mownStripes: [] as string[],
	driveways: [] as string[],
	shadows: [] as string[],
	sunnyRoofs: [] as string[],
	brightRoofs: [] as string[],
	duskyRoofs: [] as string[],
	darkRoofs: [] as string[],
	trees: [] as string[],
	sunnyTreetops: [] as string[],
};

function addLawn(lot: Lot): void {
	const { along, across } = lot;
	paths.lawns.push(rectangle(along, across, LAWN_WIDTH, LAWN_DEPTH));
	const areStripesParallelToStreet = pseudoRandom(lot, variations.mowingDirection) > 0;
	const stripedLength = areStripesParallelToStreet ? LOT_DEPTH : LOT_WIDTH;
	for (
		let offset = MOWN_STRIPE_WIDTH;
		offset + MOWN_STRIPE_WIDTH < stripedLength;
		offset += 2 * MOWN_STRIPE_WIDTH
	) {
		const stripe = areStripesParallelToStreet
			? rectangle(along, across + offset, LAWN_WIDTH, MOWN_STRIPE_WIDTH)
			: rectangle(along + offset, across, MOWN_STRIPE_WIDTH, LAWN_DEPTH);
		paths.mownStripes.push(stripe);
	}
}

/** A house from above: the four sides of its roof, and its shadow. */
function addHouse(along: number, across: number): void {
	const topLeft: StreetPoint = [along, across];
	const topRight: StreetPoint = [along + HOUSE_WIDTH, across];
	const bottomRight: StreetPoint = [along + HOUSE_WIDTH, across + HOUSE_DEPTH];
	const bottomLeft: StreetPoint = [along, across + HOUSE_DEPTH];
	const ridgeAcross = across + HOUSE_DEPTH / 2;
	const ridgeLeft: StreetPoint = [along + RIDGE_INSET, ridgeAcross];
	const ridgeRight: StreetPoint = [along + HOUSE_WIDTH - RIDGE_INSET, ridgeAcross];
	paths.shadows.push(rectangle(along + 7, across + 5, HOUSE_WIDTH, HOUSE_DEPTH));
	paths.sunnyRoofs.push(area(topLeft, topRight, ridgeRight, ridgeLeft));
	paths.brightRoofs.push(area(topLeft, ridgeLeft, bottomLeft));
	paths.duskyRoofs.push(area(topRight, bottomRight, ridgeRight));
	paths.darkRoofs.push(area(bottomLeft, ridgeLeft, ridgeRight, bottomRight));
}

/** The house stands between its driveway, which begins at the street, and the garden. */
function addHouseWithDriveway(lot: Lot): void {
	const { along, across, isInFirstRow } = lot;
	const houseAlong = along + pseudoRandomBetween([14, 28], lot, variations.housePosition);
	const drivewayAlong = houseAlong + pseudoRandomBetween([8, 34], lot, variations.drivewayPosition);
	const drivewayAcross = isInFirstRow ? across : across + LOT_DEPTH - 32;
	const houseAcross = isInFirstRow ? across + 24 : across + LOT_DEPTH - 75;
	paths.driveways.push(rectangle(drivewayAlong, drivewayAcross, 17, 30));
	addHouse(houseAlong, houseAcross);
}

function addTrees(lot: Lot): void {
	const gardenRange = lot.isInFirstRow ? ([86, 112] as const) : ([10, 38] as const);
	const treeCount = pseudoRandomBetween([1, 4], lot, variations.treeCount);
	for (let tree = 0; tree < treeCount; tree++) {
		const along = lot.along + pseudoRandomBetween([12, 94], lot, variations.treeAlong + tree);
		const across = lot.across + pseudoRandomBetween(gardenRange, lot, variations.treeAcross + tree);
		const radius = Math.round(pseudoRandomBetween([8, 15], lot, variations.treeRadius + tree));
		const [x, y] = toPicturePoint([along, across]);
		addTree(Math.round(x), Math.round(y), radius);
	}
}

function addTree(x: number, y: number, radius: number): void {
	const treetopOffset = Math.round(radius / 4);
	const treetopRadius = Math.round(radius / 2);
	paths.shadows.push(circle(x + 4, y + 2, radius));
	paths.trees.push(circle(x, y, radius));
	paths.sunnyTreetops.push(circle(x - treetopOffset, y - treetopOffset, treetopRadius));
}

/** Lots beyond the picture's edges are left out, unless something of them could still be seen. */
function isVisible(along: number, across: number): boolean {
	const margin = 90;
	const [x, y] = toPicturePoint([along + LOT_WIDTH / 2, across + LOT_DEPTH / 2]);
	const [width, height] = GRID;
	return x > -margin && x < width + margin && y > -margin && y < height + margin;
}

function findVisibleLots(): Lot[] {
	const lots: Lot[] = [];
	const addLots = (blockAlong: number, blockAcross: number, isInFirstRow: boolean) => {
		for (let index = 0; index < LOTS_IN_ROW; index++) {
			const along = blockAlong + index * LOT_WIDTH;
			const across = isInFirstRow ? blockAcross : blockAcross + LOT_DEPTH;
			if (!isVisible(along, across)) continue;
			lots.push({ number: lots.length + 1, along, across, isInFirstRow });
		}
	};
	for (let row = -2; row <= 2; row++) {
		for (let column = -2; column <= 1; column++) {
			// Each row of blocks begins a little further along the street than the one above it.
			const blockAlong = column * BLOCK_WIDTH + row * 40 + 150;
			const blockAcross = row * BLOCK_DEPTH - 130;
			addLots(blockAlong, blockAcross, true);
			addLots(blockAlong, blockAcross, false);
		}
	}
	return lots;
}

for (const lot of findVisibleLots()) {
	addLawn(lot);
	addHouseWithDriveway(lot);
	addTrees(lot);
}

/** Houses with mown lawns from above, at dawn. */
export const neighbourhood: Shape[] = [
	{ path: paths.lawns.join(""), fill: "#2AB878" },
	{ path: paths.mownStripes.join(""), fill: "#169060" },
	{ path: paths.driveways.join(""), fill: "#1C356A" },
	{ path: paths.shadows.join(""), fill: "#0C5648" },
	{ path: paths.sunnyRoofs.join(""), fill: "#A9A8CC" },
	{ path: paths.brightRoofs.join(""), fill: "#8C8FC0" },
	{ path: paths.duskyRoofs.join(""), fill: "#737AB0" },
	{ path: paths.darkRoofs.join(""), fill: "#5C679C" },
	{ path: paths.trees.join(""), fill: "#0A4A48" },
	{ path: paths.sunnyTreetops.join(""), fill: "#1B7A68" },
];
