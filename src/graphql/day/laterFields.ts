import type { ApolloCache, ApolloClient } from "@apollo/client";

/**
 * Defaults for fields that an earlier version of the app didn't request for a day, by type and name: null where
 * screens can do without a value, an empty list where they need one. They complete the phone's stored copies until
 * the service has answered. Without a default, such a visit couldn't be opened offline after an update.
 */
export const LATER_FIELDS: Record<string, unknown> = { "Job.completedAt": null };

type Question = Pick<ApolloClient.QueryOptions, "query" | "variables">;
type Held = Record<string, unknown>;
type Missing = { [name: string]: Missing | string };

/** The stored data with defaults for all missing fields. Undefined if one of them has no default. */
function complete(held: Held, missing: Missing): Held | undefined {
	const added = Object.entries(missing).map(([name, below]) => [
		name,
		typeof below === "string"
			? LATER_FIELDS[`${held.__typename}.${name}`]
			: complete(held[name] as Held, below),
	]);
	if (added.some(([, value]) => value === undefined)) return;
	return Object.assign(Array.isArray(held) ? [...held] : { ...held }, Object.fromEntries(added));
}

/** Completes the phone's copies, so that they can answer this version's query. */
export function addLaterFields(cache: ApolloCache, { query, variables }: Question): void {
	if (!Object.keys(LATER_FIELDS).length) return;
	const question = { query, variables, optimistic: false, returnPartialData: true };
	const { result, missing } = cache.diff<Held>(question);
	// The result is null if nothing of the query is stored.
	if (!result || !missing) return;
	const data = complete(result, missing.missing as Missing);
	if (data) cache.writeQuery({ query, variables, data, extensions: { isCopy: true } });
}
