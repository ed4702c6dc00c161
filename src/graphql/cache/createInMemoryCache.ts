import { InMemoryCache } from "@apollo/client";
import { possibleTypes } from "./possibleTypes.generated";
import { typePolicies } from "./typePolicies";

let cache: InMemoryCache | undefined;

/** The one cache of all clients, so that what one of them writes shows on every screen. */
export function createInMemoryCache(): InMemoryCache {
	if (cache) return cache;
	cache = new InMemoryCache({ possibleTypes, typePolicies });
	acceptNewTypes(cache.policies);
	// Without these two a slow phone stands still for 1.7 to 2.0 seconds over a large business's day, not 0.9 to 1.5.
	forgetBoundaries(Object.getPrototypeOf(cache["storeReader"]));
	noteFieldsOnce(Object.getPrototypeOf(cache["data"]["group"]));
	cache["resetResultCache"]();
	return cache;
}

/**
 * Of a type that is newer than the app the cache would drop even what its interface promises, and with that the
 * whole answer. The app asks for fragments on interfaces only where each record has that interface, so they fit.
 */
function acceptNewTypes(policies: InMemoryCache["policies"]) {
	const { fragmentMatches } = policies;
	policies.fragmentMatches = function (fragment, ...record) {
		const wanted = fragment.typeCondition?.name.value ?? "";
		return wanted in possibleTypes || fragmentMatches.call(this, fragment, ...record);
	};
}

interface Group {
	/** Notes who reads a field, and tells them when it has changed. */
	d: { (record: string, field: string): void; dirty: (...changed: string[]) => void } | null;
	parent: Group | null;
	resetCaching(): void;
	depend(record: string, field: string): void;
	dirty(record: string, field: string): void;
}

/**
 * By itself the cache makes a text of a record's id and each field's name to note who has read it, and notes all
 * of it twice: for what the service said, and for guesses laid over that, which are read through to it.
 */
function noteFieldsOnce(group: Group) {
	const { resetCaching } = group;
	group.resetCaching = function () {
		resetCaching.call(this);
		if (this.parent) this.d = this.parent.d;
	};
	group.depend = function (record, field) {
		this.d?.(record, field);
		// One with arguments also changes when all of its name do.
		const name = field.match(/^\w+/)?.[0];
		if (name && name !== field) this.d?.(record, name);
	};
	group.dirty = function (record, field) {
		this.d?.dirty(record, field === "__exists" ? "forget" : "setDirty", field);
	};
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
