// Generates the types of the app's GraphQL documents, next to the files that hold them, and the
// object types of the schema's unions and interfaces, for the cache.
//   npm run types                      every document
//   npm run types -- src/features/Job  one folder, even if documents elsewhere are broken
//   npm run types -- --check           writes nothing, fails when something is out of date
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { relative, resolve } from "node:path";
import { generate } from "@graphql-codegen/cli";
import { require } from "tsx/cjs/api";
import { giveUp } from "./lib/processes.mjs";

const isCheck = process.argv.includes("--check");
const folders = process.argv.slice(2).filter((word) => !word.startsWith("--"));
const isWhole = folders.length === 0;
const roots = isWhole ? ["src"] : folders;

const scalars = {
	EncodedId: "string",
	ISO8601DateTime: "string",
	ISO8601Date: "string",
	JSON: "unknown",
	Decimal: "number",
	Uuid: "string",
};

const documentTypes = () =>
	generate(
		{
			silent: true,
			errorsOnly: true,
			// The app's own directive: all pages of such a list are fetched.
			schema: ["service/**/*.graphql", "directive @whole on FIELD"],
			ignoreNoDocuments: true,
			overwrite: true,
			generates: {
				"src/": {
					documents: roots.flatMap((root) => [
						`${root}/**/*.{ts,tsx}`,
						`!${root}/**/*.{generated,test}.{ts,tsx}`,
					]),
					preset: "near-operation-file",
					presetConfig: { extension: ".generated.ts" },
					plugins: ["typescript-operations", "scripts/lib/documentTypes.cjs"],
					config: { useTypeImports: true, scalars, enumsAsTypes: true, skipTypename: false },
				},
			},
			...(!isWhole && {
				externalDocuments: [
					"src/{graphql,providers,components,modules}/**/!(*.generated|*.test).{ts,tsx}",
				],
			}),
		},
		!isCheck,
	);

/** The object types of each union and interface of the schema. */
function possibleTypes() {
	const { isAbstractType } = require("graphql", import.meta.url);
	// Loading the service's schema reports conflicts between features, with their files.
	const { schema } = require("../service/core/schema.ts", import.meta.url);
	const types = Object.values(schema.getTypeMap())
		.filter(isAbstractType)
		.map((type) => [type.name, schema.getPossibleTypes(type).map(String).sort()])
		.sort(([a], [b]) => a.localeCompare(b));
	const json = JSON.stringify(Object.fromEntries(types), null, "\t");
	return {
		filename: "src/graphql/cache/possibleTypes.generated.ts",
		content: `export const possibleTypes: Record<string, string[]> = ${json};\n`,
	};
}

const cacheTypes = possibleTypes();
if (!isCheck) writeFileSync(cacheTypes.filename, cacheTypes.content);
const documents = await documentTypes().catch(({ message }) => giveUp(message));
const files = [...documents, cacheTypes];

const wanted = new Map(files.map(({ filename, content }) => [resolve(filename), content]));
/** Generated types whose documents no longer exist. */
const orphans = isWhole
	? readdirSync("src", { recursive: true })
			.filter((file) => file.endsWith(".generated.ts"))
			.map((file) => resolve("src", file))
			.filter((file) => !wanted.has(file))
	: [];
if (isCheck) {
	const changed = [...wanted.keys()].filter(
		(file) => !existsSync(file) || readFileSync(file, "utf8") !== wanted.get(file),
	);
	const names = [...orphans, ...changed].map((file) => relative(".", file));
	if (names.length) {
		console.error(`Out of date: run npm run types\n${names.join("\n")}`);
		process.exitCode = 1;
	}
} else {
	for (const file of orphans) rmSync(file);
}
console.log(`${files.length} files of GraphQL types`);
