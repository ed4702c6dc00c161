import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Domain, Seed } from "./types";

/** One folder a feature; nobody keeps a list of them. */
const root = join(__dirname, "../features");
const names = readdirSync(root).sort();

/** Features are loaded at first use, since they import the core themselves. */
function once<T>(make: () => T): () => T {
	let made: { value: T } | undefined;
	return () => {
		made ??= { value: make() };
		return made.value;
	};
}
const load = <T extends object>(file: string) =>
	once(() =>
		names.flatMap((name) => {
			const path = join(root, name, file);
			return existsSync(path) ? [Object.assign({ name }, require(path) as T)] : [];
		}),
	);

const domains = load<Domain>("domain.ts");
export const seeds = load<Seed>("seed.ts");
/** What features do whenever a record changes. */
export const reactions = once(() => domains().flatMap((d) => d.onChange ?? []));

/** Every SDL file of this folder; types may be spread over several. */
export const schemaText = () =>
	readdirSync(join(__dirname, ".."), { recursive: true })
		.map(String)
		.filter((file) => file.endsWith(".graphql"))
		.sort()
		.map((file) => readFileSync(join(__dirname, "..", file), "utf8"))
		.join("\n");

const plain = <K extends "query" | "mutation" | "subscription" | "rest" | "search">(kind: K) =>
	once(() => Object.assign({}, ...domains().map((d) => d[kind])) as NonNullable<Domain[K]>);

/** Two features may add members to the same type. */
const byType = <K extends "fields" | "filters" | "sorts">(kind: K) =>
	once(() => {
		const all: Record<string, object> = {};
		for (const domain of domains())
			for (const [type, members] of Object.entries(domain[kind] ?? {}))
				all[type] = { ...all[type], ...(members as object) };
		return all as NonNullable<Domain[K]>;
	});

/** What all features together have written. */
export const written = {
	query: plain("query"),
	mutation: plain("mutation"),
	subscription: plain("subscription"),
	rest: plain("rest"),
	search: plain("search"),
	fields: byType("fields"),
	filters: byType("filters"),
	sorts: byType("sorts"),
	open: once(() => domains().flatMap((d) => d.open ?? [])),
};
