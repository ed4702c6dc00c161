// Lists the lines of docs/upgrading.md that were written for a version other than the installed one:
//   node scripts/upgrades.mjs
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp } from "./lib/processes.mjs";
import { root } from "./lib/root.mjs";

const page = "docs/upgrading.md";

function installed(library) {
	try {
		return JSON.parse(readFileSync(join(root, "node_modules", library, "package.json"), "utf8"))
			.version;
	} catch {
		return "gone";
	}
}

const lines = readFileSync(join(root, page), "utf8").split("\n");
const rows = lines.flatMap((line, index) => {
	const [, library, version, place] = line.match(/^\| `([^`]+)` (\S+) +\| (.*?) +\|/) ?? [];
	return library ? [{ number: index + 1, library, version, place }] : [];
});
if (!rows.length) giveUp(`${page} names no library.`);
const old = rows.filter(({ library, version }) => installed(library) !== version);
if (old.length)
	giveUp(
		old
			.map(
				({ number, library, version, place }) =>
					`${page}:${number}: ${library} is ${installed(library)}, not ${version}: look at ${place}`,
			)
			.join("\n"),
	);
