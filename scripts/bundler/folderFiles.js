const { existsSync, readFileSync } = require("node:fs");
const { dirname, join } = require("node:path");

const source = join(__dirname, "../../src");
const endings = ["/index.ts", ".web.tsx", ".web.ts", ".tsx", ".ts"];
const fileOf = (from, path) =>
	endings.map((ending) => join(dirname(from), path) + ending).find(existsSync);

const isValue = (name) => name && !name.startsWith("type ");

/** What a file exports, without its types: each name with the file to import. */
function exportsOf(file, path) {
	const text = readFileSync(file, "utf8");
	const declared = [
		...text.matchAll(/^export (?:async )?(?:const|let|function|class|enum) (\w+)/gm),
	].map(([, name]) => name);
	// Re-exports from another folder belong to that folder.
	const listed = [...text.matchAll(/^export \{([^}]*)\}(?! from "\.\.\/)/gm)]
		.flatMap(([, names]) => names.split(",").map((name) => name.trim()))
		.filter(isValue)
		.map((name) => name.split(" as ").pop());
	const passedOn = [...text.matchAll(/^export \* from "([^"]+)"/gm)].flatMap(([, next]) =>
		exportsOf(fileOf(file, next), join(path, next)),
	);
	return [...[...declared, ...listed].map((name) => [name, path]), ...passedOn];
}

/** Maps each name that a folder exports to the file that defines it: "Button" → "@/tessaline/Button". */
module.exports = (folder) => {
	const index = join(source, folder, "index.ts");
	return new Map(
		[...readFileSync(index, "utf8").matchAll(/^export (?:\*|\{([^}]*)\}) from "\.\/([^"]+)"/gm)]
			.flatMap(([, names, path]) =>
				names
					? names.split(",").map((name) => [name.trim(), path])
					: exportsOf(fileOf(index, path), path),
			)
			.filter(([name]) => isValue(name))
			.map(([name, path]) => [name, `@/${folder}/${path}`]),
	);
};
