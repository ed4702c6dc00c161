import { InMemoryCache } from "@apollo/client";
import { possibleTypes } from "./possibleTypes.generated";
import { typePolicies } from "./typePolicies";

let cache: InMemoryCache | undefined;

/** The one cache of all clients, so that what one of them writes shows on every screen. */
export function createInMemoryCache(): InMemoryCache {
	if (cache) return cache;
	cache = new InMemoryCache({ possibleTypes, typePolicies });
	forgetBoundaries(Object.getPrototypeOf(cache["storeReader"]));
	return cache;
}

type Read = (options: unknown) => { partialBoundaries: object };

/**
 * With each record that was read the cache keeps four collections, about what of it a service answers later
 * (`@defer`, `@stream`). Ours answers all at once: one empty note does for every record.
 */
function forgetBoundaries(reader: Record<string, Read>) {
	let none: object | undefined;
	for (const name of ["execSelectionSetImpl", "execSubSelectedArrayImpl"]) {
		const read = reader[name];
		if (!read) continue;
		reader[name] = function (options) {
			const found = read.call(this, options);
			none ??= Reflect.construct(found.partialBoundaries.constructor, []) as object;
			// What it found is frozen while somebody develops the app.
			return { ...found, partialBoundaries: none };
		};
	}
}
