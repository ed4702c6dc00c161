import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { concatAST, parse, Source } from "graphql";
import type { Domain, Seed } from "./types";

/** One folder a feature; nobody keeps a list of them. */
const root = join(__dirname, "../features");
const names = readdirSync(root).sort();

/** Features are loaded at first use, since they import the core themselves. */
export function once<T>(make: () => T): () => T {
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

/** Every SDL file of this folder; types may be spread over several. An error names the file it is in. */
export const schemaDocument = () =>
	concatAST(
		readdirSync(join(__dirname, ".."), { recursive: true })
			.map(String)
			.filter((file) => file.endsWith(".graphql"))
			.sort()
			.map((file) =>
				parse(new Source(readFileSync(join(__dirname, "..", file), "utf8"), `service/${file}`)),
			),
	);

interface Part {
	/** The feature that wrote it. */
	name: string;
	members?: object;
}

/** Of two features that write the same thing, one would silence the other. */
export function joined(place: string, parts: Part[]): Record<string, unknown> {
	const writers = new Map<string, string>();
	for (const { name, members = {} } of parts)
		for (const member of Object.keys(members)) {
			const other = writers.get(member);
			if (other) throw new Error(`The features ${other} and ${name} both write ${place}.${member}`);
			writers.set(member, name);
		}
	return Object.assign({}, ...parts.map(({ members }) => members));
}

const plain = <K extends "query" | "mutation" | "subscription" | "greeting" | "rest" | "search">(
	kind: K,
) =>
	once(
		() =>
			joined(
				kind,
				domains().map((d) => ({ name: d.name, members: d[kind] })),
			) as NonNullable<Domain[K]>,
	);

/** Two features may add members to the same type. */
const byType = <K extends "fields" | "filters" | "sorts">(kind: K) =>
	once(() => {
		const types = new Set(domains().flatMap((d) => Object.keys(d[kind] ?? {})));
		return Object.fromEntries(
			[...types].map((type) => [
				type,
				joined(
					`${kind}.${type}`,
					domains().map((d) => ({ name: d.name, members: d[kind]?.[type] })),
				),
			]),
		) as NonNullable<Domain[K]>;
	});

/** What all features together have written. */
export const written = {
	query: plain("query"),
	mutation: plain("mutation"),
	subscription: plain("subscription"),
	greeting: plain("greeting"),
	rest: plain("rest"),
	search: plain("search"),
	fields: byType("fields"),
	filters: byType("filters"),
	sorts: byType("sorts"),
	open: once(() => domains().flatMap((d) => d.open ?? [])),
};

/** Loads every feature now, so that a mistake ends the start instead of somebody's first query. */
export function loadFeatures(): void {
	for (const all of Object.values(written)) all();
	seeds();
}
