// What the app's first script is made of.
import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { bundler, bundlerSettings, launch, temporaryFolder } from "./processes.mjs";

/** "…/node_modules/@apollo/client/core/x.js" → "@apollo/client"; "…/src/graphql/cache/x.ts" → "src/graphql/cache". */
function partOf(source = "") {
	const inLibrary = source.match(/.*\/node_modules\/((?:@[^/]+\/)?[^/]+)/);
	return inLibrary?.[1] ?? source.match(/\/(src\/[^/]+(?:\/[^/]+(?=\/))?)/)?.[1] ?? "the bundler";
}

/** Each library and folder with its size, largest first, gzipped by itself. */
function partsOf(script, map) {
	const sources = new SourceMap(map);
	/** The start and end of a module come from the bundler, so its source is looked up from positions inside. */
	const sourceOf = (code, line) => {
		const places = [...code.split("\n").entries()].flatMap(([below, { length }]) =>
			[0.5, 0.3, 0.7].map((share) => [line + below, Math.floor(length * share)]),
		);
		for (const place of places) {
			const { originalSource } = sources.findEntry(...place);
			if (originalSource) return originalSource;
		}
	};
	const parts = new Map();
	let line = 0;
	for (const module of script.split(/^(?=__d\()/m)) {
		const part = partOf(sourceOf(module, line));
		parts.set(part, (parts.get(part) ?? "") + module);
		line += module.split("\n").length - 1;
	}
	return [...parts]
		.map(([part, code]) => [part, gzipSync(code).length])
		.sort(([, one], [, other]) => other - one);
}

export async function firstScriptParts() {
	const folder = temporaryFolder("parts");
	const { ok, output } = await launch(
		"node",
		[bundler, "export", "--platform", "web", "--source-maps", "--output-dir", folder],
		{ env: bundlerSettings() },
	).ended;
	if (!ok) throw new Error(output);
	const page = readFileSync(join(folder, "index.html"), "utf8");
	const [, file] = page.match(/<script src="([^"]*\/index-[^"]*)"/);
	const read = (name) => readFileSync(join(folder, name), "utf8");
	return partsOf(read(file), JSON.parse(read(`${file}.map`)));
}
