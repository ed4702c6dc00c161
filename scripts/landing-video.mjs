// Renders the looping video behind the landing screen's text, from the drawing that is shown until it plays:
//   npx tsx scripts/landing-video.mjs
// Needs Debian's ffmpeg. The result is committed, so builds don't run this.
import { spawn } from "node:child_process";
import { chromium } from "@playwright/test";
import {
	drawNeighbourhood,
	GRID,
} from "../src/features/Landing/components/LandingVideo/neighbourhood.ts";
import { provideBrowser } from "./lib/browser.mjs";

const VIDEO_FILE = "src/features/Landing/components/LandingVideo/landing.mp4";
const SECONDS = 16;
const FRAMES_PER_SECOND = 15;
const WIDTH = 512;
const HEIGHT = 896;

const browser = await chromium.launch({
	executablePath: await provideBrowser(),
	args: ["--no-sandbox"],
});
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
await page.setContent(`<canvas width="${WIDTH}" height="${HEIGHT}"></canvas>`);

/** Runs in the page, and defines `drawFrame`: vans drive through the streets, and the camera goes round once in a loop. */
function prepareFrames({ shapes, grid, size }) {
	const [width, height] = size;
	const [gridWidth, gridHeight] = grid;
	const canvas = document.querySelector("canvas");
	const context = canvas.getContext("2d");
	const map = Object.assign(document.createElement("canvas"), {
		width: gridWidth * 2,
		height: gridHeight * 2,
	});
	const mapContext = map.getContext("2d");
	mapContext.scale(2, 2);
	mapContext.fillStyle = "#061430";
	mapContext.fillRect(0, 0, gridWidth, gridHeight);
	for (const { path, fill } of shapes) {
		mapContext.fillStyle = fill;
		mapContext.fill(new Path2D(path));
	}
	const streetAngle = (-28 * Math.PI) / 180;
	// The vans drive along the long streets, which are 310 apart.
	const vans = [
		{ across: -159, startsAt: -520, direction: 1, color: "#FFFFFF" },
		{ across: 151, startsAt: 500, direction: -1, color: "#FFFFFF" },
		{ across: 151, startsAt: -60, direction: -1, color: "#F8E84A" },
		{ across: -459, startsAt: 130, direction: 1, color: "#FFFFFF" },
		{ across: 461, startsAt: -380, direction: 1, color: "#F8E84A" },
	];
	const STREET_LENGTH = 1300;
	/** `progress` is the part of the loop that is over, from 0 to 1. */
	window.drawFrame = (progress) => {
		const cameraAngle = progress * 2 * Math.PI;
		context.setTransform(1, 0, 0, 1, 0, 0);
		const scale = (width / gridWidth) * 1.12;
		context.translate(
			width / 2 + 14 * Math.cos(cameraAngle),
			height / 2 + 14 * Math.sin(cameraAngle),
		);
		context.scale(scale, scale);
		context.translate(-gridWidth / 2, -gridHeight / 2);
		context.drawImage(map, 0, 0, gridWidth, gridHeight);
		context.translate(260, 400);
		context.rotate(streetAngle);
		for (const { across, startsAt, direction, color } of vans) {
			const drivenTo = startsAt + direction * progress * STREET_LENGTH + STREET_LENGTH / 2;
			// Whoever leaves the street at one end comes back at the other. `%` keeps the sign of a negative number.
			const position = ((drivenTo % STREET_LENGTH) + STREET_LENGTH) % STREET_LENGTH;
			context.save();
			context.translate(position - STREET_LENGTH / 2, across + direction * 10);
			context.scale(direction, 1);
			const headlight = context.createLinearGradient(13, 0, 70, 0);
			headlight.addColorStop(0, "#FFF3B0AA");
			headlight.addColorStop(1, "#FFF3B000");
			context.fillStyle = headlight;
			context.beginPath();
			context.moveTo(13, -4);
			context.lineTo(70, -20);
			context.lineTo(70, 20);
			context.lineTo(13, 4);
			context.fill();
			context.fillStyle = color;
			context.beginPath();
			context.roundRect(-15, -7, 30, 14, 3);
			context.fill();
			context.fillStyle = "#1C356A";
			context.fillRect(5, -5.5, 5, 11);
			context.restore();
		}
		return canvas.toDataURL("image/jpeg", 0.95);
	};
}
await page.evaluate(prepareFrames, {
	shapes: drawNeighbourhood(),
	grid: GRID,
	size: [WIDTH, HEIGHT],
});

const encoder = spawn(
	"ffmpeg",
	[
		...["-y", "-loglevel", "error", "-f", "image2pipe", "-framerate", FRAMES_PER_SECOND, "-i", "-"],
		...["-c:v", "libx264", "-preset", "veryslow", "-crf", "30", "-pix_fmt", "yuv420p"],
		...["-movflags", "+faststart", "-an", VIDEO_FILE],
	].map(String),
	{ stdio: ["pipe", "inherit", "inherit"] },
);
const frameCount = SECONDS * FRAMES_PER_SECOND;
for (let frame = 0; frame < frameCount; frame++) {
	const picture = await page.evaluate((progress) => window.drawFrame(progress), frame / frameCount);
	encoder.stdin.write(Buffer.from(picture.split(",")[1], "base64"));
}
encoder.stdin.end();
await new Promise((resolve) => encoder.on("close", resolve));
await browser.close();
