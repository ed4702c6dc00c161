import { readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp, launch, root } from "./processes.mjs";

function packagesIn(lockFile) {
	try {
		return JSON.parse(readFileSync(join(root, lockFile), "utf8")).packages;
	} catch {
		return {};
	}
}

/** Compares versions, not file times: a checkout touches the lock file without changing it. */
function areInstalled() {
	const installed = packagesIn("node_modules/.package-lock.json");
	return Object.entries(packagesIn("package-lock.json")).every(
		([path, { version, optional }]) => !path || optional || installed[path]?.version === version,
	);
}

/** Installs the packages of the lock file unless they are there. Needs nothing but Node.js. */
export async function installPackages() {
	if (areInstalled()) return;
	console.log("Installing packages; this takes a minute …");
	const { ok, output } = await launch("npm", ["ci", "--include=dev"]).ended;
	if (!ok) giveUp(`${output}\nThe packages could not be installed.`);
}
