import { readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp, launch, root } from "./processes.mjs";

const read = (file) => JSON.parse(readFileSync(join(root, file), "utf8"));

/** With an older Node.js the tools fail with errors that don't mention the version. */
function checkNode() {
	const { node } = process.versions;
	const ranges = read("package.json").engines.node.split(" || ");
	const oldest = ranges.map((range) => range.replace(/^\D+/, ""));
	const fits = ranges.some((range, index) => {
		const isNewEnough = node.localeCompare(oldest[index], "en", { numeric: true }) >= 0;
		const [line] = oldest[index].split(".");
		return isNewEnough && (range.startsWith(">") || node.startsWith(`${line}.`));
	});
	if (!fits) giveUp(`Node.js ${node} is too old: this needs ${oldest.join(", ")} or newer.`);
}

function packagesIn(lockFile) {
	try {
		return read(lockFile).packages;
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

/** Installs the packages of the lock file if they are missing. Only needs Node.js itself. */
export async function installPackages() {
	checkNode();
	if (areInstalled()) return;
	console.log("Installing packages; this takes a minute …");
	const { ok, output } = await launch("npm", ["ci", "--include=dev"]).ended;
	if (!ok) giveUp(`${output}\nThe packages could not be installed.`);
}
