// Bundles the app for Android and iOS as Hermes bytecode:  node scripts/build-phone.mjs [FOLDER]
import { mkdirSync, statSync } from "node:fs";
import { join, resolve } from "node:path";
import { bundler, bundlerSettings } from "./lib/bundler.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, giveUp, isMainModule, launch } from "./lib/processes.mjs";

const allPlatforms = ["android", "ios"];

const compilers = { darwin: "osx-bin/hermesc", linux: "linux64-bin/hermesc" };
const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`;
const hasCompiler = process.platform !== "linux" || process.arch === "x64";
const NO_COMPILER = `left out, since there is no compiler for Linux on ${process.arch}`;

export const plainScript = (folder, platform) => join(folder, `${platform}.js`);
const bytecode = (folder, platform) => join(folder, `${platform}.hbc`);

/** The size of the bytecode as text, or why there is none. */
export function bytecodeSize(folder, platform) {
	if (!hasCompiler) return NO_COMPILER;
	const { size } = statSync(bytecode(folder, platform));
	return `${(size / 1e6).toFixed(1)} MB`;
}

async function run(command, args, options) {
	const { ok, output } = await launch(command, args, options).ended;
	if (!ok) throw new Error(`${output}\nThe phone bundles could not be built.`);
}

/** Makes the plain script, as Android Studio and Xcode do for a release. */
async function bundle(folder, platform) {
	const options = {
		platform,
		dev: "false",
		minify: "false",
		"bundle-output": plainScript(folder, platform),
		"max-workers": "2",
	};
	const args = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
	await run("node", [bundler, "export:embed", ...args], { env: bundlerSettings() });
}

async function compile(folder, platform) {
	// As in a release: with a separate source map the bytecode needs no tables for crash reports.
	const options = ["-w", "-O", "-emit-binary", "-output-source-map"];
	const files = ["-out", bytecode(folder, platform), plainScript(folder, platform)];
	await run(compiler, [...options, ...files]);
}

/** Makes the plain scripts in parallel, since half of the work is single-threaded. */
export async function bundlePhones(folder, platforms = allPlatforms) {
	mkdirSync(folder, { recursive: true });
	await Promise.all(platforms.map((platform) => bundle(folder, platform)));
}

/** Compiles the plain scripts to bytecode. Resolves with the reason if this machine can't. */
export async function compilePhones(folder, platforms = allPlatforms) {
	if (!hasCompiler) return NO_COMPILER;
	await Promise.all(platforms.map((platform) => compile(folder, platform)));
}

export async function buildPhones(folder, platforms) {
	await bundlePhones(folder, platforms);
	await compilePhones(folder, platforms);
}

if (isMainModule(import.meta)) {
	endOnSignal();
	await installPackages();
	const folder = resolve(process.argv[2] ?? "dist-phone");
	await buildPhones(folder).catch((error) => giveUp(error.message));
	for (const platform of allPlatforms)
		console.log(`Bytecode for ${platform}: ${bytecodeSize(folder, platform)}`);
}
