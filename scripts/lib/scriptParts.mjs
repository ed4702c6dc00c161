// What the app's first script is made of.
import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { bundler, bundlerSettings } from "./bundler.mjs";
import { launch, temporaryFolder } from "./processes.mjs";

const LIBRARY = /.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/;
const APP_FOLDER = /\/(src\/[^/]+(?:\/[^/]+(?=\/))?)/;

/** "…/node_modules/@apollo/client/core/x.js" → "@apollo/client"; "…/src/graphql/cache/x.ts" → "src/graphql/cache". */
function partOf(sourceFile = "") {
	const [, part] = sourceFile.match(LIBRARY) ?? sourceFile.match(APP_FOLDER) ?? [];
	return part ?? "the bundler";
}

/** Finds the source file of a module whose code begins at this line of the script. */
function findSourceFile(sourceMap, moduleCode, firstLine) {
	// The start and end of a module come from the bundler, so its source is looked up from positions inside.
	for (const [index, { length }] of moduleCode.split("\n").entries()) {
		for (const share of [0.5, 0.3, 0.7]) {
			const column = Math.floor(length * share);
			const { originalSource } = sourceMap.findEntry(firstLine + index, column);
			if (originalSource) return originalSource;
		}
	}
	return undefined;
}

/** Each library and folder with its size, largest first, gzipped by itself: [["react-dom", 40000], …]. */
function partSizes(script, sourceMap) {
	const codeByPart = new Map();
	let line = 0;
	for (const moduleCode of script.split(/^(?=__d\()/m)) {
		const part = partOf(findSourceFile(sourceMap, moduleCode, line));
		codeByPart.set(part, (codeByPart.get(part) ?? "") + moduleCode);
		line += moduleCode.split("\n").length - 1;
	}
	const sizes = [...codeByPart].map(([part, code]) => [part, gzipSync(code).length]);
	return sizes.sort(([, size], [, otherSize]) => otherSize - size);
}

export async function firstScriptParts() {
	const folder = temporaryFolder("parts");
	const args = [bundler, "export", "--platform", "web", "--source-maps", "--output-dir", folder];
	const { ok, output } = await launch("node", args, { env: bundlerSettings() }).ended;
	if (!ok) throw new Error(output);
	const page = readFileSync(join(folder, "index.html"), "utf8");
	const [, scriptPath] = page.match(/<script src="([^"]*\/index-[^"]*)"/);
	const scriptFile = join(folder, scriptPath);
	const sourceMap = new SourceMap(JSON.parse(readFileSync(`${scriptFile}.map`, "utf8")));
	return partSizes(readFileSync(scriptFile, "utf8"), sourceMap);
}
