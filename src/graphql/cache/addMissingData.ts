import {
	type ApolloCache,
	type DocumentNode,
	type InMemoryCache,
	isReference,
	type StoreObject,
} from "@apollo/client";
import { createSeparateCache } from "./createInMemoryCache";

interface StoredResult {
	query: DocumentNode;
	variables: Record<string, unknown>;
	data: Record<string, unknown>;
}

interface RecordStore {
	merge(id: string, record: unknown): void;
}

const isObject = (value: unknown): value is StoreObject =>
	typeof value === "object" && value !== null && !Array.isArray(value) && !isReference(value);

/** The current value, with the copy's fields that it doesn't have. */
function withMissingFields(current: unknown, copy: unknown): unknown {
	if (current === undefined) return copy;
	if (!isObject(current) || !isObject(copy)) return current;
	const fields = Object.keys({ ...copy, ...current });
	return Object.fromEntries(
		fields.map((name) => [name, withMissingFields(current[name], copy[name])]),
	);
}

/** Adds stored results to the cache. They only fill gaps: whatever the cache holds is newer, and stays. */
export function addMissingData(cache: ApolloCache, copies: readonly StoredResult[]): void {
	const storedCache = createSeparateCache();
	for (const { query, variables, data } of copies)
		storedCache.writeQuery({ query, variables, data, extensions: { isCopy: true } });
	cache.batch({
		optimistic: false,
		update(current) {
			const currentRecords = current.extract() as Record<string, unknown>;
			// Only this private member writes a record without its query.
			const records: RecordStore = (current as InMemoryCache)["data"];
			for (const [id, copy] of Object.entries(storedCache.extract()))
				if (id !== "__META") records.merge(id, withMissingFields(currentRecords[id], copy));
		},
	});
}
