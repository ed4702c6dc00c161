// Generates the types of the app's GraphQL documents, next to the files that hold them.
//   npm run types                      every document
//   npm run types -- src/features/Job  one folder: another's broken document stops nobody
import { generate } from "@graphql-codegen/cli";

const folders = process.argv.slice(2).filter((word) => !word.startsWith("--"));
const scalars = {
	EncodedId: "string",
	ISO8601DateTime: "string",
	ISO8601Date: "string",
	JSON: "unknown",
	Decimal: "number",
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

if (import.meta.url === `file://${process.argv[1]}`) {
	const files = await generateTypes(folders.length ? folders : ["src"]);
	console.log(`${files.length} files of GraphQL types`);
}
