// Generates the types of the app's GraphQL documents, next to the files that hold them, and the
// object types of the schema's unions and interfaces, for the cache.
//   npm run types                      every document
//   npm run types -- src/features/Job  one folder, even if documents elsewhere are broken
//   npm run types -- --check           writes nothing, fails when something is out of date
//   npm run types -- --against PLACE   writes nothing, lists what the app needs and another schema lacks: that of
//                                      the service at an address, or one in a file
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { join, relative, resolve } from "node:path";
import { parseArgs } from "node:util";
import { CodegenContext, generate } from "@graphql-codegen/cli";
import { require } from "tsx/cjs/api";
import { giveUp } from "./lib/processes.mjs";
import { readSchema } from "./lib/readSchema.mjs";
import { findDifferences } from "./lib/schemaDifferences.mjs";

function readOptions() {
	try {
		const options = { check: { type: "boolean" }, against: { type: "string" } };
		const given = parseArgs({ options, allowPositionals: true });
		if (given.values.against !== undefined && given.positionals.length)
			throw new Error("--against compares all documents with one schema");
		for (const folder of given.positionals)
			if (!statSync(folder, { throwIfNoEntry: false })?.isDirectory())
				throw new Error(`${folder} isn't a folder`);
		return given;
	} catch ({ message }) {
		return giveUp(`${message}\nUsage: npm run types -- [FOLDER … | --check | --against PLACE]`);
	}
}

const {
	values: { check: isCheck, against },
	positionals: folders,
} = readOptions();
const isWhole = folders.length === 0;
const roots = isWhole ? ["src"] : folders;

// The app's own directive: all pages of such a list are fetched.
const schema = ["service/**/*.graphql", "directive @whole on FIELD"];
/** The files that may hold documents. To parse all others would take three times as long. */
const sources = roots.flatMap((root) =>
	readdirSync(root, { recursive: true })
		.filter((file) => /(?<!\.(generated|test))\.tsx?$/.test(file))
		.map((file) => join(root, file))
		.filter((file) => readFileSync(file, "utf8").includes("gql")),
);

/** Lists what the app needs and another schema lacks. */
async function compareWith(place) {
	const there = await readSchema(place).catch(({ message }) => giveUp(message));
	const context = new CodegenContext({ config: {} });
	const documents = await context.loadDocuments(sources);
	const found = findDifferences(await context.loadSchema(schema), there, documents);
	const mostNeededFirst = [...found].sort(([, a], [, b]) => b.length - a.length);
	for (const [difference, files] of mostNeededFirst) {
		const count = files.length === 1 ? "1 operation" : `${files.length} operations`;
		console.log(`${difference}\n\t${count}, as in ${relative("", files[0])}`);
	}
	if (found.size) giveUp(`\nDifferences from what the app needs: ${found.size}`);
	console.log(`${place} has all that the app needs`);
}

if (against !== undefined) {
	await compareWith(against);
	process.exit();
}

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
			schema,
			ignoreNoDocuments: true,
			overwrite: true,
			generates: {
				"src/": {
					documents: sources,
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
