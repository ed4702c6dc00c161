import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { concatAST, parse, Source } from "graphql";
import type { Domain, Seed } from "./types";

/** Each folder is a feature. There is no other list of them. */
const root = join(__dirname, "../features");
const names = readdirSync(root).sort();

/** Calls `make` at first use only. Features are loaded like that, since they import the core themselves. */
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
/** The features' reactions to changes of records. */
export const changeListeners = once(() => domains().flatMap((d) => d.onChange ?? []));

/** Joins all schema files of the service, over which a type may be spread. Errors name the file. */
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
	/** The feature that defines the members. */
	name: string;
	members?: object;
}

/** Joins what several features define. Fails if two define the same member, since one would replace the other. */
export function joinMembers(place: string, parts: Part[]): Record<string, unknown> {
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
			joinMembers(
				kind,
				domains().map((d) => ({ name: d.name, members: d[kind] })),
			) as NonNullable<Domain[K]>,
	);

/** Several features may add members to the same type. */
const byType = <K extends "fields" | "filters" | "sorts">(kind: K) =>
	once(() => {
		const types = new Set(domains().flatMap((d) => Object.keys(d[kind] ?? {})));
		return Object.fromEntries(
			[...types].map((type) => [
				type,
				joinMembers(
					`${kind}.${type}`,
					domains().map((d) => ({ name: d.name, members: d[kind]?.[type] })),
				),
			]),
		) as NonNullable<Domain[K]>;
	});

/** The definitions of all features together. */
export const definitions = {
	query: plain("query"),
	mutation: plain("mutation"),
	subscription: plain("subscription"),
	greeting: plain("greeting"),
	rest: plain("rest"),
	search: plain("search"),
	fields: byType("fields"),
	filters: byType("filters"),
	sorts: byType("sorts"),
	open: once(() => domains().flatMap((d) => d.openFields ?? [])),
};

/** Loads every feature now, so that a mistake fails at the start instead of at the first query. */
export function loadFeatures(): void {
	for (const all of Object.values(definitions)) all();
	seeds();
}
