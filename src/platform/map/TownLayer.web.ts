import { type Coords, GridLayer } from "leaflet";

const TILE_PX = 256;
/** The town's grid of streets is turned by this angle. */
const ANGLE = -0.29;
const COS = Math.cos(ANGLE);
const SIN = Math.sin(ANGLE);
/** Below this scale only land is drawn. */
const MIN_STREET_SCALE = 0.12;

const STREET = "#ffffff";
const LAND = "#eceee9";
const HOUSE = "#dde2db";
const LAWN = "#cfe6d4";
const LAWN_STRIPE = "#c0dcc7";

/** A pseudorandom number that is the same on each tile that shows a part of the block. */
function chance(column: number, row: number, seed: number): number {
	const number = Math.sin(column * 127.1 + row * 311.7 + seed * 74.7) * 43758.5453;
	return number - Math.floor(number);
}

/** Draws blocks with houses and an occasional park, in pale colours that stay in the background. */
function drawTown(canvas: HTMLCanvasElement, { x, y, z: zoom }: Coords) {
	const context = canvas.getContext("2d");
	if (!context) return;
	const sharpness = Math.min(2, devicePixelRatio);
	canvas.width = TILE_PX * sharpness;
	canvas.height = TILE_PX * sharpness;
	context.scale(sharpness, sharpness);

	const scale = 2 ** (zoom - 13);
	context.fillStyle = scale < MIN_STREET_SCALE ? LAND : STREET;
	context.fillRect(0, 0, TILE_PX, TILE_PX);
	if (scale < MIN_STREET_SCALE) return;

	const blockWidth = 210 * scale;
	const blockHeight = 140 * scale;
	const streetWidth = 22 * scale;
	const left = x * TILE_PX;
	const top = y * TILE_PX;
	const right = left + TILE_PX;
	const bottom = top + TILE_PX;
	/** The tile's corners, counted in blocks along the turned streets. */
	const corners = [
		{ x: left, y: top },
		{ x: left, y: bottom },
		{ x: right, y: top },
		{ x: right, y: bottom },
	].map((corner) => ({
		column: (corner.x * COS + corner.y * SIN) / blockWidth,
		row: (corner.y * COS - corner.x * SIN) / blockHeight,
	}));
	const columns = corners.map(({ column }) => column);
	const rows = corners.map(({ row }) => row);
	for (let column = Math.floor(Math.min(...columns)); column <= Math.max(...columns); column++) {
		for (let row = Math.floor(Math.min(...rows)); row <= Math.max(...rows); row++) {
			const alongStreet = column * blockWidth;
			const acrossStreet = row * blockHeight;
			context.save();
			// Subtracts the tile's position first: far from the map's origin the canvas isn't precise enough for
			// absolute coordinates.
			context.translate(
				alongStreet * COS - acrossStreet * SIN - left,
				alongStreet * SIN + acrossStreet * COS - top,
			);
			context.rotate(ANGLE);
			const size = { width: blockWidth - streetWidth, height: blockHeight - streetWidth };
			drawBlock(context, { column, row }, size, scale);
			context.restore();
		}
	}
}

function drawBlock(
	context: CanvasRenderingContext2D,
	{ column, row }: { column: number; row: number },
	{ width, height }: { width: number; height: number },
	scale: number,
) {
	const isPark = chance(column, row, 0) < 0.14;
	context.beginPath();
	context.roundRect(0, 0, width, height, 5 * scale);
	context.fillStyle = isPark ? LAWN : LAND;
	context.fill();
	if (isPark) {
		context.clip();
		context.fillStyle = LAWN_STRIPE;
		const stripeWidth = 18 * scale;
		for (let left = 0; left < width; left += 2 * stripeWidth)
			context.fillRect(left, 0, stripeWidth, height);
		return;
	}
	// A row of houses at the upper edge and one at the lower edge, each with gaps.
	context.fillStyle = HOUSE;
	const houseSize = 15 * scale;
	for (let left = houseSize; left < width - 1.5 * houseSize; left += 2 * houseSize) {
		const houseWidth = houseSize * (0.8 + 0.5 * chance(column, row, left));
		const hasUpperHouse = chance(column, row, left + 1) > 0.2;
		const hasLowerHouse = chance(column, row, left + 2) > 0.2;
		if (hasUpperHouse) context.fillRect(left, houseSize * 0.7, houseWidth, houseSize);
		if (hasLowerHouse) context.fillRect(left, height - houseSize * 1.7, houseWidth, houseSize);
	}
}

export const TownLayer = GridLayer.extend({
	createTile(coords: Coords) {
		const canvas = document.createElement("canvas");
		drawTown(canvas, coords);
		return canvas;
	},
}) as new () => GridLayer;
