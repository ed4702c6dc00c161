import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { root } from "./root.mjs";

/** The Node.js that `installPackages` installs if the machine's is too old for the packages. */
export const installedNode = join(
	root,
	`scripts/node/node_modules/node-${process.platform}-${process.arch}/bin/node`,
);

const { engines } = JSON.parse(readFileSync(join(root, "package.json"), "utf8"));
/** "^22.13.0 || >=24.3.0" → [{ range: "^22.13.0", minimum: "22.13.0" }, …] */
const supportedVersions = engines.node
	.split(" || ")
	.map((range) => ({ range, minimum: range.replace(/^\D+/, "") }));
export const requiredNode = `Node.js ${supportedVersions.map(({ minimum }) => minimum).join(", ")} or newer`;

/** Whether the packages support the machine's Node.js. With an older one they fail without saying why. */
export function isNodeNewEnough() {
	const { node: version } = process.versions;
	return supportedVersions.some(({ range, minimum }) => {
		const isOlder = version.localeCompare(minimum, "en", { numeric: true }) < 0;
		if (isOlder) return false;
		const [majorVersion] = minimum.split(".");
		return range.startsWith(">") || version.startsWith(`${majorVersion}.`);
	});
}

/** The program that runs the packages' scripts. */
export const nodeProgram = () => (isNodeNewEnough() ? process.execPath : installedNode);

/** The PATH for programs that start Node.js by themselves. */
export const searchPath = () =>
	isNodeNewEnough() ? process.env.PATH : `${dirname(installedNode)}:${process.env.PATH}`;
