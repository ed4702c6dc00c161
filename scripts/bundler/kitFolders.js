const { existsSync, readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");

const KIT = join(__dirname, "../../src/tessaline/index.ts");
const endings = ["/index.ts", ".web.tsx", ".web.ts", ".tsx", ".ts"];
const fileOf = (from, path) =>
	endings.map((ending) => join(dirname(from), path) + ending).find(existsSync);

const isValue = (name) => name && !name.startsWith("type ");

/** What a file of the design system exports, without its types. */
function exportsOf(file) {
	const text = readFileSync(file, "utf8");
	const declared = [
		...text.matchAll(/^export (?:async )?(?:const|let|function|class|enum) (\w+)/gm),
	].map(([, name]) => name);
	// What a folder passes on from another one belongs there.
	const listed = [...text.matchAll(/^export \{([^}]*)\}(?! from "\.\.\/)/gm)]
		.flatMap(([, names]) => names.split(",").map((name) => name.trim()))
		.filter(isValue)
		.map((name) => name.split(" as ").pop());
	const passedOn = [...text.matchAll(/^export \* from "([^"]+)"/gm)].flatMap(([, path]) =>
		exportsOf(fileOf(file, path)),
	);
	return [...declared, ...listed, ...passedOn];
}

/** By exported name, the folder of the design system that holds it: "Button" → "@/tessaline/Button". */
module.exports = new Map(
	[
		...readFileSync(KIT, "utf8").matchAll(/^export (?:\*|\{([^}]*)\}) from "\.\/([^"]+)"/gm),
	].flatMap(([, names, path]) =>
		(names?.split(",").map((name) => name.trim()) ?? exportsOf(fileOf(KIT, path)))
			.filter(isValue)
			.map((name) => [name, `@/tessaline/${path}`]),
	),
);
