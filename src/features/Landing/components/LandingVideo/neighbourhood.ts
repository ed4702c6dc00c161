import type { Shape } from "@/components/Picture";
// Not from the folder's index, whose components `scripts/landing-video.mjs` couldn't load in Node.js.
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

/** Enough blocks to fill the picture, numbered from the one near its centre. */
const BLOCK_ROWS = [-2, -1, 0, 1, 2];
const BLOCK_COLUMNS = [-2, -1, 0, 1];
const CENTRAL_BLOCK: StreetPoint = [150, -130];
/** Each row of blocks begins a little further along the street than the one above it. */
const BLOCK_ROW_SHIFT = 40;
/** A lot whose centre is this far beyond the picture's edge can't be seen. */
const VISIBLE_MARGIN = 90;

const SPACE_BETWEEN_LAWNS = 3;
const LAWN_WIDTH = LOT_WIDTH - SPACE_BETWEEN_LAWNS;
const LAWN_DEPTH = LOT_DEPTH - SPACE_BETWEEN_LAWNS;
const MOWN_STRIPE_WIDTH = 13.5;

const DRIVEWAY_WIDTH = 17;
const DRIVEWAY_LENGTH = 30;
const HOUSE_WIDTH = 66;
const HOUSE_DEPTH = 48;
/** From the roof's ridge to the walls at its ends. */
const RIDGE_INSET = 20;

type Range = readonly [min: number, max: number];

/** Where things are in a lot, from its upper edge. The street is above a block's first row, and below its second. */
const rowLayouts = {
	first: { driveway: 0, house: 24, trees: [86, 112] as Range },
	second: { driveway: 94, house: 51, trees: [10, 38] as Range },
};

interface Lot {
	/** Decides what the lot looks like. */
	number: number;
	along: number;
	across: number;
	row: keyof typeof rowLayouts;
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
/** From the lot's left edge. */
const HOUSE_POSITION: Range = [14, 28];
/** From the house's left wall. */
const DRIVEWAY_POSITION: Range = [8, 34];
const TREE_COUNT: Range = [1, 4];
/** From the lot's left edge. */
const TREE_POSITION: Range = [12, 94];
const TREE_RADIUS: Range = [8, 15];

/** Between -1 and 1. It looks random, but is the same at every start: the factors have no meaning. */
const pseudoRandom = (lot: Lot, variation: number): number =>
	(Math.sin(lot.number * 12.9 + variation * 78.2) * 43758.5) % 1;

const pseudoRandomBetween = ([min, max]: Range, lot: Lot, variation: number): number =>
	min + (max - min) * Math.abs(pseudoRandom(lot, variation));

/** The colour of everything in a layer. A layer covers those before it. */
const layerColors = {
	lawns: "#2AB878",
	mownStripes: "#169060",
	driveways: "#1C356A",
	shadows: "#0C5648",
	sunnyRoofs: "#A9A8CC",
	brightRoofs: "#8C8FC0",
	duskyRoofs: "#737AB0",
	darkRoofs: "#5C679C",
	trees: "#0A4A48",
	sunnyTreetops: "#1B7A68",
} as const;
type Layer = keyof typeof layerColors;

interface Piece {
	layer: Layer;
	path: string;
}

function drawLawn(lot: Lot): Piece[] {
	const { along, across } = lot;
	const pieces: Piece[] = [
		{ layer: "lawns", path: rectangle(along, across, LAWN_WIDTH, LAWN_DEPTH) },
	];
	const areStripesParallelToStreet = pseudoRandom(lot, variations.mowingDirection) > 0;
	const stripedLength = areStripesParallelToStreet ? LOT_DEPTH : LOT_WIDTH;
	for (
		let offset = MOWN_STRIPE_WIDTH;
		offset + MOWN_STRIPE_WIDTH < stripedLength;
		offset += 2 * MOWN_STRIPE_WIDTH
	) {
		const path = areStripesParallelToStreet
			? rectangle(along, across + offset, LAWN_WIDTH, MOWN_STRIPE_WIDTH)
			: rectangle(along + offset, across, MOWN_STRIPE_WIDTH, LAWN_DEPTH);
		pieces.push({ layer: "mownStripes", path });
	}
	return pieces;
}

/** A house from above: the four sides of its roof, and its shadow. */
function drawHouse(along: number, across: number): Piece[] {
	const topLeft: StreetPoint = [along, across];
	const topRight: StreetPoint = [along + HOUSE_WIDTH, across];
	const bottomRight: StreetPoint = [along + HOUSE_WIDTH, across + HOUSE_DEPTH];
	const bottomLeft: StreetPoint = [along, across + HOUSE_DEPTH];
	const ridgeAcross = across + HOUSE_DEPTH / 2;
	const ridgeLeft: StreetPoint = [along + RIDGE_INSET, ridgeAcross];
	const ridgeRight: StreetPoint = [along + HOUSE_WIDTH - RIDGE_INSET, ridgeAcross];
	return [
		{ layer: "shadows", path: rectangle(along + 7, across + 5, HOUSE_WIDTH, HOUSE_DEPTH) },
		{ layer: "sunnyRoofs", path: area(topLeft, topRight, ridgeRight, ridgeLeft) },
		{ layer: "brightRoofs", path: area(topLeft, ridgeLeft, bottomLeft) },
		{ layer: "duskyRoofs", path: area(topRight, bottomRight, ridgeRight) },
		{ layer: "darkRoofs", path: area(bottomLeft, ridgeLeft, ridgeRight, bottomRight) },
	];
}

/** The house stands between its driveway, which begins at the street, and the garden. */
function drawHouseWithDriveway(lot: Lot): Piece[] {
	const { along, across, row } = lot;
	const { driveway, house } = rowLayouts[row];
	const houseAlong = along + pseudoRandomBetween(HOUSE_POSITION, lot, variations.housePosition);
	const drivewayAlong =
		houseAlong + pseudoRandomBetween(DRIVEWAY_POSITION, lot, variations.drivewayPosition);
	const drivewayPath = rectangle(drivewayAlong, across + driveway, DRIVEWAY_WIDTH, DRIVEWAY_LENGTH);
	return [{ layer: "driveways", path: drivewayPath }, ...drawHouse(houseAlong, across + house)];
}

function drawTrees(lot: Lot): Piece[] {
	const { trees: gardenRange } = rowLayouts[lot.row];
	const treeCount = pseudoRandomBetween(TREE_COUNT, lot, variations.treeCount);
	const pieces: Piece[] = [];
	for (let tree = 0; tree < treeCount; tree++) {
		const along = lot.along + pseudoRandomBetween(TREE_POSITION, lot, variations.treeAlong + tree);
		const across = lot.across + pseudoRandomBetween(gardenRange, lot, variations.treeAcross + tree);
		const radius = Math.round(pseudoRandomBetween(TREE_RADIUS, lot, variations.treeRadius + tree));
		const [x, y] = toPicturePoint([along, across]);
		pieces.push(...drawTree(Math.round(x), Math.round(y), radius));
	}
	return pieces;
}

/** A tree from above: its shadow, and a treetop that the sun shines on from the upper left. */
function drawTree(x: number, y: number, radius: number): Piece[] {
	const sunnyOffset = Math.round(radius / 4);
	const sunnyRadius = Math.round(radius / 2);
	return [
		{ layer: "shadows", path: circle(x + 4, y + 2, radius) },
		{ layer: "trees", path: circle(x, y, radius) },
		{ layer: "sunnyTreetops", path: circle(x - sunnyOffset, y - sunnyOffset, sunnyRadius) },
	];
}

function isVisible(along: number, across: number): boolean {
	const [x, y] = toPicturePoint([along + LOT_WIDTH / 2, across + LOT_DEPTH / 2]);
	const [width, height] = GRID;
	return (
		x > -VISIBLE_MARGIN &&
		x < width + VISIBLE_MARGIN &&
		y > -VISIBLE_MARGIN &&
		y < height + VISIBLE_MARGIN
	);
}

function findVisibleLots(): Lot[] {
	const lots: Lot[] = [];
	const addRow = (blockAlong: number, across: number, row: Lot["row"]) => {
		for (let index = 0; index < LOTS_IN_ROW; index++) {
			const along = blockAlong + index * LOT_WIDTH;
			if (isVisible(along, across)) lots.push({ number: lots.length + 1, along, across, row });
		}
	};
	const [centralAlong, centralAcross] = CENTRAL_BLOCK;
	for (const blockRow of BLOCK_ROWS) {
		for (const blockColumn of BLOCK_COLUMNS) {
			const blockAlong = centralAlong + blockColumn * BLOCK_WIDTH + blockRow * BLOCK_ROW_SHIFT;
			const blockAcross = centralAcross + blockRow * BLOCK_DEPTH;
			addRow(blockAlong, blockAcross, "first");
			addRow(blockAlong, blockAcross + LOT_DEPTH, "second");
		}
	}
	return lots;
}

/** Houses with mown lawns from above, at dawn. */
export function drawNeighbourhood(): Shape[] {
	const pieces = findVisibleLots().flatMap((lot) => [
		...drawLawn(lot),
		...drawHouseWithDriveway(lot),
		...drawTrees(lot),
	]);
	const layers = Object.keys(layerColors) as Layer[];
	return layers.map((layer) => {
		const paths = pieces.filter((piece) => piece.layer === layer).map(({ path }) => path);
		return { path: paths.join(""), fill: layerColors[layer] };
	});
}
