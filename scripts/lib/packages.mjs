import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp, isNodeNewEnough, launch, neededNode, newerNode, root } from "./processes.mjs";

const read = (file) => JSON.parse(readFileSync(join(root, file), "utf8"));

/** npm has Node.js for each platform. It isn't among the packages, since most machines don't need it. */
async function installNode() {
	console.error("Installing a newer Node.js for the packages …");
	// The machine's own one does it, since an older copy is deleted first.
	const env = { PATH: process.env.PATH };
	const { output } = await launch("npm", ["ci", "--prefix", "scripts/node"], { env }).ended;
	if (!existsSync(newerNode)) giveUp(`${output}\nInstall ${neededNode}.`);
}

function packagesIn(lockFile) {
	try {
		return read(lockFile).packages;
	} catch {
		return {};
	}
}

/** Compares versions, not file times: a checkout touches the lock file without changing it. */
function areInstalled(folder) {
	const installed = packagesIn(join(folder, "node_modules/.package-lock.json"));
	return Object.entries(packagesIn(join(folder, "package-lock.json"))).every(
		([path, { version, optional }]) =>
			!path || (installed[path] ? installed[path].version === version : optional),
	);
}

/** Installs the packages of the lock file if they are missing. Only needs Node.js itself. */
export async function installPackages() {
	const hasNode = isNodeNewEnough() || (existsSync(newerNode) && areInstalled("scripts/node"));
	if (!hasNode) await installNode();
	if (areInstalled("")) return;
	console.error("Installing packages; this takes a minute …");
	const { ok, output } = await launch("npm", ["ci", "--include=dev"]).ended;
	if (!ok) giveUp(`${output}\nThe packages could not be installed.`);
}
