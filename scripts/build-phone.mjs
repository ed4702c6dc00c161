// Bundles the app for Android and iOS as Hermes bytecode:  node scripts/build-phone.mjs [FOLDER]
import { mkdirSync, statSync } from "node:fs";
import { join, resolve } from "node:path";
import { installPackages } from "./lib/packages.mjs";
import {
	bundler,
	bundlerSettings,
	endOnSignal,
	giveUp,
	isStarted,
	launch,
} from "./lib/processes.mjs";

const platforms = ["android", "ios"];
const compilers = { darwin: "osx-bin/hermesc", linux: "linux64-bin/hermesc" };
const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`;
/** Why there is no bytecode, on machines that can't make it. */
const leftOut =
	process.platform === "linux" &&
	process.arch !== "x64" &&
	`left out, since there is no compiler for Linux on ${process.arch}`;

export const plainScript = (folder, platform) => join(folder, `${platform}.js`);
const bytecode = (folder, platform) => join(folder, `${platform}.hbc`);
export const bytecodeSize = (folder, platform) =>
	leftOut || `${(statSync(bytecode(folder, platform)).size / 1e6).toFixed(1)} MB`;

async function run(command, args, options) {
	const { ok, output } = await launch(command, args, options).ended;
	if (!ok) throw new Error(`${output}\nThe phone bundles could not be built.`);
}

/** Makes the plain script, as Android Studio and Xcode do for a release. */
async function bundle(folder, platform) {
	const args = [
		...[bundler, "export:embed", "--platform", platform, "--dev", "false", "--minify", "false"],
		...["--bundle-output", plainScript(folder, platform), "--max-workers", "2"],
	];
	await run("node", args, { env: bundlerSettings() });
}

/** As in a release: with a separate source map the bytecode needs no tables for crash reports. */
const compile = (folder, platform) =>
	run(compiler, [
		...["-w", "-O", "-emit-binary", "-output-source-map"],
		...["-out", bytecode(folder, platform), plainScript(folder, platform)],
	]);

/** Makes the plain scripts in parallel, since half of the work is single-threaded. */
export async function bundlePhones(folder, wanted = platforms) {
	mkdirSync(folder, { recursive: true });
	await Promise.all(wanted.map((platform) => bundle(folder, platform)));
}

/** Resolves with the reason if it is left out. */
export async function compilePhones(folder, wanted = platforms) {
	if (leftOut) return leftOut;
	await Promise.all(wanted.map((platform) => compile(folder, platform)));
}

export async function buildPhones(folder, wanted) {
	await bundlePhones(folder, wanted);
	await compilePhones(folder, wanted);
}

if (isStarted(import.meta)) {
	endOnSignal();
	await installPackages();
	const folder = resolve(process.argv[2] ?? "dist-phone");
	await buildPhones(folder).catch((error) => giveUp(error.message));
	for (const platform of platforms)
		console.log(`Bytecode for ${platform}: ${bytecodeSize(folder, platform)}`);
}
