// Generates the types of the app's GraphQL documents, next to the files that hold them.
//   npm run types                      every document
//   npm run types -- src/features/Job  one folder: another's broken document stops nobody
//   npm run types -- --check           writes nothing, fails when something is out of date
import { existsSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { relative, resolve } from "node:path";
import { generate } from "@graphql-codegen/cli";

const folders = process.argv.slice(2).filter((word) => !word.startsWith("--"));
const scalars = {
	EncodedId: "string",
	ISO8601DateTime: "string",
	ISO8601Date: "string",
	JSON: "unknown",
	Decimal: "number",
	Uuid: "string",
};

export async function generateTypes(roots = ["src"], { write = true } = {}) {
	return generate(
		{
			silent: true,
			errorsOnly: true,
			schema: "service/**/*.graphql",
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
					plugins: ["typescript-operations"],
					config: { useTypeImports: true, scalars, enumsAsTypes: true, skipTypename: false },
				},
			},
			...(roots[0] === "src"
				? {}
				: {
						externalDocuments: [
							"src/{graphql,components,modules}/**/!(*.generated|*.test).{ts,tsx}",
						],
					}),
		},
		write,
	);
}

/** Types of documents that are gone, and other files that differ from what would be written. */
function outOfDate(files) {
	const wanted = new Map(files.map(({ filename, content }) => [resolve(filename), content]));
	const kept = readdirSync("src", { recursive: true })
		.filter(
			(file) => file.endsWith(".generated.ts") && !file.endsWith("possibleTypes.generated.ts"),
		)
		.map((file) => resolve("src", file));
	const orphans = kept.filter((file) => !wanted.has(file));
	const changed = [...wanted.keys()].filter(
		(file) => !existsSync(file) || readFileSync(file, "utf8") !== wanted.get(file),
	);
	return { orphans, changed };
}

if (import.meta.url === `file://${process.argv[1]}`) {
	const isCheck = process.argv.includes("--check");
	const isWhole = !folders.length;
	const files = await generateTypes(isWhole ? ["src"] : folders, { write: !isCheck });
	const { orphans, changed } = outOfDate(files);
	if (isCheck && orphans.length + changed.length) {
		const names = [...orphans, ...changed].map((file) => relative(".", file));
		console.error(`Out of date: run npm run types\n${names.join("\n")}`);
		process.exitCode = 1;
	} else if (isWhole) {
		for (const file of orphans) rmSync(file);
	}
	console.log(`${files.length} files of GraphQL types`);
}
