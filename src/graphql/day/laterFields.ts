import type { ApolloCache, ApolloClient } from "@apollo/client";

/**
 * What stands for a field that the day's questions didn't ask for in an earlier version of the app, whose copies the phone
 * may hold, until the service has answered: by type and name, null where screens can do without it, an empty list
 * where they count on one. Without a value here that visit couldn't be opened offline after the update.
 */
export const LATER_FIELDS: Record<string, unknown> = {};

type Question = Pick<ApolloClient.QueryOptions, "query" | "variables">;
type Held = Record<string, unknown>;
type Missing = { [name: string]: Missing | string };

/** What is held, with all that is missing; nothing where something else is missing too. */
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

/** Completes what the phone's copies say to a question of this version. */
export function addLaterFields(cache: ApolloCache, { query, variables }: Question): void {
	if (!Object.keys(LATER_FIELDS).length) return;
	const question = { query, variables, optimistic: false, returnPartialData: true };
	const { result, missing } = cache.diff<Held>(question);
	const data = missing && complete(result as Held, missing.missing as Missing);
	if (data) cache.writeQuery({ query, variables, data, extensions: { isCopy: true } });
}
