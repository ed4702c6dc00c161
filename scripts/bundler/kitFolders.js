const { existsSync, readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");

const KIT = join(__dirname, "../../src/tessaline/index.ts");
const endings = ["/index.ts", ".web.tsx", ".web.ts", ".tsx", ".ts"];
const fileOf = (from, path) =>
	endings.map((ending) => join(dirname(from), path) + ending).find(existsSync);

const isValue = (name) => name && !name.startsWith("type ");

/** What a file of the design system exports, without its types: each name with the file to import. */
function exportsOf(file, path) {
	const text = readFileSync(file, "utf8");
	const declared = [
		...text.matchAll(/^export (?:async )?(?:const|let|function|class|enum) (\w+)/gm),
	].map(([, name]) => name);
	// What a folder passes on from another one belongs there.
	const listed = [...text.matchAll(/^export \{([^}]*)\}(?! from "\.\.\/)/gm)]
		.flatMap(([, names]) => names.split(",").map((name) => name.trim()))
		.filter(isValue)
		.map((name) => name.split(" as ").pop());
	const passedOn = [...text.matchAll(/^export \* from "([^"]+)"/gm)].flatMap(([, next]) =>
		exportsOf(fileOf(file, next), join(path, next)),
	);
	return [...[...declared, ...listed].map((name) => [name, path]), ...passedOn];
}

/** By exported name, the part of the design system that holds it: "Button" → "@/tessaline/Button". */
module.exports = new Map(
	[...readFileSync(KIT, "utf8").matchAll(/^export (?:\*|\{([^}]*)\}) from "\.\/([^"]+)"/gm)]
		.flatMap(([, names, path]) =>
			names
				? names.split(",").map((name) => [name.trim(), path])
				: exportsOf(fileOf(KIT, path), path),
		)
		.filter(([name]) => isValue(name))
		.map(([name, path]) => [name, `@/tessaline/${path}`]),
);
