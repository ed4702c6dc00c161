import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { installedNode, isNodeNewEnough, requiredNode } from "./nodeVersion.mjs";
import { giveUp, launch } from "./processes.mjs";
import { root } from "./root.mjs";

/** npm has Node.js for each platform. It isn't among the packages, since most machines don't need it. */
async function installNode() {
	console.error("Installing a newer Node.js for the packages …");
	// Uses the machine's own Node.js, since npm first deletes an older copy in that folder.
	const env = { PATH: process.env.PATH };
	const { output } = await launch("npm", ["ci", "--prefix", "scripts/node"], { env }).ended;
	if (!existsSync(installedNode)) giveUp(`${output}\nInstall ${requiredNode}.`);
}

/** The packages in a lock file by their folders; none if the file is missing or broken. */
function packagesIn(lockFile) {
	try {
		return JSON.parse(readFileSync(join(root, lockFile), "utf8")).packages;
	} catch {
		return {};
	}
}

/** Compares versions, not file times: a checkout touches the lock file without changing it. */
function arePackagesInstalled(folder) {
	const requiredPackages = packagesIn(join(folder, "package-lock.json"));
	const installedPackages = packagesIn(join(folder, "node_modules/.package-lock.json"));
	return Object.entries(requiredPackages).every(([path, { version, optional }]) => {
		const isProjectItself = path === "";
		if (isProjectItself) return true;
		const installed = installedPackages[path];
		return installed ? installed.version === version : optional;
	});
}

/** Installs the packages of the lock file if they are missing. Only needs Node.js itself. */
export async function installPackages() {
	const hasInstalledNode = existsSync(installedNode) && arePackagesInstalled("scripts/node");
	if (!isNodeNewEnough() && !hasInstalledNode) await installNode();
	if (arePackagesInstalled("")) return;
	console.error("Installing packages; this takes a minute …");
	const { ok, output } = await launch("npm", ["ci", "--include=dev"]).ended;
	if (!ok) giveUp(`${output}\nThe packages could not be installed.`);
}
