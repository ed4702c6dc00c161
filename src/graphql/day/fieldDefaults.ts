import type { ApolloCache, ApolloClient } from "@apollo/client";

/**
 * Defaults for fields that an earlier version of the app didn't request for a day, by type and name: null where
 * screens can do without a value, an empty list where they need one. They complete the phone's stored copies until
 * the service has answered. Without a default, such a visit couldn't be opened offline after an update.
 */
export const FIELD_DEFAULTS: Record<string, unknown> = { "Job.completedAt": null };

type CachedQuery = Pick<ApolloClient.QueryOptions, "query" | "variables">;
type StoredData = Record<string, unknown>;
type MissingFields = { [name: string]: MissingFields | string };

/** The stored data with defaults for all missing fields. Undefined if one of them has no default. */
function withDefaults(storedData: StoredData, missing: MissingFields): StoredData | undefined {
	const defaults = Object.entries(missing).map(([name, nestedFields]) => [
		name,
		typeof nestedFields === "string"
			? FIELD_DEFAULTS[`${storedData.__typename}.${name}`]
			: withDefaults(storedData[name] as StoredData, nestedFields),
	]);
	if (defaults.some(([, value]) => value === undefined)) return;
	return Object.assign(
		Array.isArray(storedData) ? [...storedData] : { ...storedData },
		Object.fromEntries(defaults),
	);
}

/** Completes the phone's copies, so that they can answer this version's query. */
export function addFieldDefaults(cache: ApolloCache, { query, variables }: CachedQuery): void {
	if (!Object.keys(FIELD_DEFAULTS).length) return;
	const cacheQuery = { query, variables, optimistic: false, returnPartialData: true };
	const { result, missing } = cache.diff<StoredData>(cacheQuery);
	// The result is null if nothing of the query is stored.
	if (!result || !missing) return;
	const data = withDefaults(result, missing.missing as MissingFields);
	if (data) cache.writeQuery({ query, variables, data, extensions: { isCopy: true } });
}
