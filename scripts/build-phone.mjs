// Bundles the app for Android and iOS as Hermes bytecode:  node scripts/build-phone.mjs [FOLDER]
import { readdirSync, statSync } from "node:fs";
import { join, resolve } from "node:path";
import { bundler, bundlerSettings, endOnSignal, giveUp, launch } from "./lib/processes.mjs";

export async function bundlePhone(folder, platforms, settings = []) {
	const { ok, output } = await launch(
		"node",
		[
			...[bundler, "export", "--output-dir", folder, "--max-workers", "4", ...settings],
			...platforms.flatMap((platform) => ["--platform", platform]),
		],
		{ env: bundlerSettings() },
	).ended;
	if (!ok) throw new Error(`${output}\nThe phone bundles could not be built.`);
}

/** Answers the size in bytes of each platform's bytecode. */
export async function buildPhone(folder, platforms = ["android", "ios"]) {
	// As a release does it: with a map beside it, the bytecode needs no tables of its own for crash reports.
	await bundlePhone(folder, platforms, ["--source-maps"]);
	return Object.fromEntries(
		platforms.map((platform) => [platform, bytecodeSize(folder, platform)]),
	);
}

export function bytecodeSize(folder, platform) {
	const files = readdirSync(folder, { recursive: true });
	const file = files.find((name) => name.includes(`/${platform}/`) && name.endsWith(".hbc"));
	if (!file) throw new Error(`There is no bytecode for ${platform}.`);
	return statSync(join(folder, file)).size;
}

if (import.meta.url === `file://${process.argv[1]}`) {
	endOnSignal();
	const sizes = await buildPhone(resolve(process.argv[2] ?? "dist-phone")).catch((error) =>
		giveUp(error.message),
	);
	for (const [platform, size] of Object.entries(sizes))
		console.log(`${platform}: ${(size / 1e6).toFixed(1)} MB of bytecode`);
}
