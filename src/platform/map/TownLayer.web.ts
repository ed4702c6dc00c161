import { type Coords, GridLayer } from "leaflet";

const TILE = 256;
const ANGLE = -0.29;
const [COS, SIN] = [Math.cos(ANGLE), Math.sin(ANGLE)];

const street = "#ffffff";
const block = "#eceee9";
const house = "#dde2db";
const lawn = ["#cfe6d4", "#c0dcc7"];

/** A pseudorandom number that is the same on each tile that shows a part of the block. */
const chance = (i: number, j: number, n: number) => {
	const x = Math.sin(i * 127.1 + j * 311.7 + n * 74.7) * 43758.5453;
	return x - Math.floor(x);
};

/** Draws blocks with houses and an occasional park, in pale colours that stay in the background. */
function drawTown(canvas: HTMLCanvasElement, { x, y, z }: Coords) {
	const context = canvas.getContext("2d");
	if (!context) return;
	const sharpness = Math.min(2, devicePixelRatio);
	canvas.width = canvas.height = TILE * sharpness;
	context.scale(sharpness, sharpness);
	const scale = 2 ** (z - 13);
	const [width, height, gap] = [210 * scale, 140 * scale, 22 * scale];
	context.fillStyle = scale < 0.12 ? block : street;
	context.fillRect(0, 0, TILE, TILE);
	// When zoomed out, only land is drawn.
	if (scale < 0.12) return;

	const [left, top] = [x * TILE, y * TILE];
	const corners = [0, TILE].flatMap((dx) =>
		[0, TILE].map((dy) => {
			const [px, py] = [left + dx, top + dy];
			return [(px * COS + py * SIN) / width, (py * COS - px * SIN) / height] as const;
		}),
	);
	const [is, js] = [corners.map(([i]) => i), corners.map(([, j]) => j)];
	for (let i = Math.floor(Math.min(...is)); i <= Math.max(...is); i++) {
		for (let j = Math.floor(Math.min(...js)); j <= Math.max(...js); j++) {
			const [u, v] = [i * width, j * height];
			context.save();
			// Subtracts the tile's position first: far from the map's origin the canvas isn't precise enough for
			// absolute coordinates.
			context.translate(u * COS - v * SIN - left, u * SIN + v * COS - top);
			context.rotate(ANGLE);
			drawBlock(context, i, j, width - gap, height - gap, scale);
			context.restore();
		}
	}
}

function drawBlock(
	context: CanvasRenderingContext2D,
	i: number,
	j: number,
	width: number,
	height: number,
	scale: number,
) {
	const isPark = chance(i, j, 0) < 0.14;
	context.beginPath();
	context.roundRect(0, 0, width, height, 5 * scale);
	context.fillStyle = isPark ? (lawn[0] as string) : block;
	context.fill();
	if (isPark) {
		context.clip();
		context.fillStyle = lawn[1] as string;
		const stripe = 18 * scale;
		for (let at = 0; at < width; at += 2 * stripe) context.fillRect(at, 0, stripe, height);
		return;
	}
	context.fillStyle = house;
	const side = 15 * scale;
	for (let at = side; at < width - 1.5 * side; at += 2 * side) {
		const size = side * (0.8 + 0.5 * chance(i, j, at));
		if (chance(i, j, at + 1) > 0.2) context.fillRect(at, side * 0.7, size, side);
		if (chance(i, j, at + 2) > 0.2) context.fillRect(at, height - side * 1.7, size, side);
	}
}

export const TownLayer = GridLayer.extend({
	createTile(coords: Coords) {
		const canvas = document.createElement("canvas");
		drawTown(canvas, coords);
		return canvas;
	},
}) as new () => GridLayer;
