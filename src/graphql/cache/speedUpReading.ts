import type { InMemoryCache } from "@apollo/client";

/**
 * Replaces private functions of Apollo's cache. A large business's day then blocks a slow phone for 0.9 to 1.5 seconds
 * instead of 1.7 to 2.0.
 *
 * This needs `scripts/bundler/optimism.js`, which replaces the library "optimism": only there, a dependency has a record
 * and a field. Remove both together; `docs/upgrading.md` says when.
 */
export function speedUpReading(cache: InMemoryCache): void {
	shareEmptyBoundaries(Object.getPrototypeOf(cache["storeReader"]));
	trackFieldsOnce(Object.getPrototypeOf(cache["data"]["group"]));
	// The existing result cache still uses the replaced functions.
	cache["resetResultCache"]();
}

interface Group {
	/** Tracks which results depend on a field, and invalidates them when it changes. */
	d: { (record: string, field: string): void; dirty: (...changed: string[]) => void } | null;
	parent: Group | null;
	resetCaching(): void;
	depend(record: string, field: string): void;
	dirty(record: string, field: string): void;
}

/**
 * By default, the cache builds a string of record id and field name for each dependency, and tracks each twice: in
 * the base data and in the optimistic layers above it. This tracks it once, without strings.
 */
function trackFieldsOnce(group: Group) {
	const { resetCaching } = group;
	group.resetCaching = function () {
		resetCaching.call(this);
		if (this.parent) this.d = this.parent.d;
	};
	group.depend = function (record, field) {
		this.d?.(record, field);
		// A field with arguments also changes if all fields of that name change.
		const name = field.match(/^\w+/)?.[0];
		if (name && name !== field) this.d?.(record, name);
	};
	group.dirty = function (record, field) {
		// The cache reports `__exists` if the record itself was added or removed. What was read of it is then dropped.
		const isRecordItself = field === "__exists";
		this.d?.dirty(record, isRecordItself ? "forget" : "setDirty", field);
	};
}

type ReadRecord = (options: unknown) => { partialBoundaries: object };

/**
 * For each record that it reads, the cache creates four collections about data that arrives later (`@defer`,
 * `@stream`). The service sends everything at once, so all records share one empty object.
 */
function shareEmptyBoundaries(reader: Record<string, ReadRecord>) {
	let emptyBoundaries: object | undefined;
	for (const name of ["execSelectionSetImpl", "execSubSelectedArrayImpl"]) {
		const read = reader[name];
		if (!read) continue;
		reader[name] = function (options) {
			const result = read.call(this, options);
			emptyBoundaries ??= Reflect.construct(result.partialBoundaries.constructor, []) as object;
			// In development the result is frozen, so it is copied.
			return { ...result, partialBoundaries: emptyBoundaries };
		};
	}
}
