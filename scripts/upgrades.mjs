// Lists the lines of docs/upgrading.md that were written for a version other than the installed one:
//   node scripts/upgrades.mjs
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp } from "./lib/processes.mjs";
import { root } from "./lib/root.mjs";

const PAGE = "docs/upgrading.md";
/** | `react-native-appsflyer` 6.18.0 | `app.json` | … */
const LIBRARY_ROW = /^\| `([^`]+)` (\S+) +\| (.*?) +\|/;

function installedVersionOf(library) {
	try {
		const packageFile = join(root, "node_modules", library, "package.json");
		return JSON.parse(readFileSync(packageFile, "utf8")).version;
	} catch {
		return "gone";
	}
}

let libraryCount = 0;
const faults = [];
for (const [index, line] of readFileSync(join(root, PAGE), "utf8").split("\n").entries()) {
	const [, library, describedVersion, affectedCode] = line.match(LIBRARY_ROW) ?? [];
	if (!library) continue;
	libraryCount++;
	const version = installedVersionOf(library);
	if (version !== describedVersion)
		faults.push(
			`${PAGE}:${index + 1}: ${library} is ${version}, not ${describedVersion}: look at ${affectedCode}`,
		);
}
if (!libraryCount) giveUp(`${PAGE} names no library.`);
if (faults.length) giveUp(faults.join("\n"));
