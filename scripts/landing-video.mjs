// Renders the looping video behind the landing screen's text, from the drawing that is shown until it plays:
//   npx tsx scripts/landing-video.mjs
// Needs Debian's ffmpeg. The result is committed, so builds don't run this.
import { spawn } from "node:child_process";
import { chromium } from "@playwright/test";
import {
	GRID,
	neighbourhood,
} from "../src/features/Landing/components/LandingVideo/neighbourhood.ts";
import { provideBrowser } from "./lib/browser.mjs";

const OUT = "src/features/Landing/components/LandingVideo/landing.mp4";
const SECONDS = 16;
const RATE = 15;
const SIZE = [512, 896];

const browser = await chromium.launch({
	executablePath: await provideBrowser(),
	args: ["--no-sandbox"],
});
const page = await browser.newPage({ viewport: { width: SIZE[0], height: SIZE[1] } });
await page.setContent(`<canvas width="${SIZE[0]}" height="${SIZE[1]}"></canvas>`);

/** Runs in the page: vans drive through the streets, and the camera goes round once in a loop. */
function prepare({ shapes, grid, size }) {
	const canvas = document.querySelector("canvas");
	const paper = canvas.getContext("2d");
	const world = Object.assign(document.createElement("canvas"), {
		width: grid[0] * 2,
		height: grid[1] * 2,
	});
	const ground = world.getContext("2d");
	ground.scale(2, 2);
	ground.fillStyle = "#061430";
	ground.fillRect(0, 0, ...grid);
	for (const { path, fill } of shapes) {
		ground.fillStyle = fill;
		ground.fill(new Path2D(path));
	}
	const tilt = (-28 * Math.PI) / 180;
	// The vans drive along the long streets, which are 310 apart.
	const vans = [
		{ across: -159, from: -520, speed: 1, color: "#FFFFFF" },
		{ across: 151, from: 500, speed: -1, color: "#FFFFFF" },
		{ across: 151, from: -60, speed: -1, color: "#F8E84A" },
		{ across: -459, from: 130, speed: 1, color: "#FFFFFF" },
		{ across: 461, from: -380, speed: 1, color: "#F8E84A" },
	];
	const LENGTH = 1300;
	window.draw = (part) => {
		const turn = part * 2 * Math.PI;
		paper.setTransform(1, 0, 0, 1, 0, 0);
		const scale = (size[0] / grid[0]) * 1.12;
		paper.translate(size[0] / 2 + 14 * Math.cos(turn), size[1] / 2 + 14 * Math.sin(turn));
		paper.scale(scale, scale);
		paper.translate(-grid[0] / 2, -grid[1] / 2);
		paper.drawImage(world, 0, 0, ...grid);
		paper.translate(260, 400);
		paper.rotate(tilt);
		for (const { across, from, speed, color } of vans) {
			const way = (((from + speed * part * LENGTH + LENGTH / 2) % LENGTH) + LENGTH) % LENGTH;
			paper.save();
			paper.translate(way - LENGTH / 2, across + speed * 10);
			paper.scale(speed, 1);
			const light = paper.createLinearGradient(13, 0, 70, 0);
			light.addColorStop(0, "#FFF3B0AA");
			light.addColorStop(1, "#FFF3B000");
			paper.fillStyle = light;
			paper.beginPath();
			paper.moveTo(13, -4);
			paper.lineTo(70, -20);
			paper.lineTo(70, 20);
			paper.lineTo(13, 4);
			paper.fill();
			paper.fillStyle = color;
			paper.beginPath();
			paper.roundRect(-15, -7, 30, 14, 3);
			paper.fill();
			paper.fillStyle = "#1C356A";
			paper.fillRect(5, -5.5, 5, 11);
			paper.restore();
		}
		return canvas.toDataURL("image/jpeg", 0.95);
	};
}
await page.evaluate(prepare, { shapes: neighbourhood, grid: GRID, size: SIZE });

const film = spawn(
	"ffmpeg",
	[
		...["-y", "-loglevel", "error", "-f", "image2pipe", "-framerate", RATE, "-i", "-"],
		...["-c:v", "libx264", "-preset", "veryslow", "-crf", "30", "-pix_fmt", "yuv420p"],
		...["-movflags", "+faststart", "-an", OUT],
	].map(String),
	{ stdio: ["pipe", "inherit", "inherit"] },
);
for (let frame = 0; frame < SECONDS * RATE; frame++) {
	const picture = await page.evaluate((part) => window.draw(part), frame / (SECONDS * RATE));
	film.stdin.write(Buffer.from(picture.split(",")[1], "base64"));
}
film.stdin.end();
await new Promise((resolve) => film.on("close", resolve));
await browser.close();
