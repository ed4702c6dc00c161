// Writes which types each union and interface of the service may turn out to be: the cache needs it.
//   node scripts/possible-types.mjs            writes the file
//   node scripts/possible-types.mjs --check    fails when the file is out of date
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { buildASTSchema, isAbstractType, parse } from "graphql";

const target = "src/graphql/cache/possibleTypes.generated.ts";
const files = readdirSync("service", { recursive: true }).filter((f) => f.endsWith(".graphql"));
const text = files.map((file) => readFileSync(join("service", file), "utf8")).join("\n");
const schema = buildASTSchema(parse(text));
const types = Object.values(schema.getTypeMap())
	.filter(isAbstractType)
	.map((type) => [
		type.name,
		schema
			.getPossibleTypes(type)
			.map((possible) => possible.name)
			.sort(),
	])
	.sort(([a], [b]) => a.localeCompare(b));
const written = `export const possibleTypes: Record<string, string[]> = ${JSON.stringify(Object.fromEntries(types), null, "\t")};\n`;

if (process.argv.includes("--check")) {
	if (!existsSync(target) || readFileSync(target, "utf8") !== written) {
		console.error(`${target} is out of date: run node scripts/possible-types.mjs`);
		process.exit(1);
	}
} else {
	mkdirSync(dirname(target), { recursive: true });
	writeFileSync(target, written);
}
