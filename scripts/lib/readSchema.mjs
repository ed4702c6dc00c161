import { readFileSync } from "node:fs";
import { buildClientSchema, buildSchema, getIntrospectionQuery } from "graphql";

/** Asks as the app does: a service may have several versions of its schema, and only tell it to its users. */
async function introspect(address) {
	const app = readFileSync("src/utils/service/service.ts", "utf8");
	const { ACCESS_TOKEN } = process.env;
	const headers = {
		"Content-Type": "application/json",
		"X-BRISKO-GRAPHQL-VERSION": app.match(/GRAPHQL_API_VERSION = "(.+)"/)[1],
		...(ACCESS_TOKEN && { "x-api-access-token": ACCESS_TOKEN }),
	};
	const body = JSON.stringify({ query: getIntrospectionQuery() });
	const response = await fetch(address, { method: "POST", headers, body }).catch((error) => {
		const cause = error.cause ?? error;
		// A name with several addresses, such as localhost, fails with a code only.
		throw new Error(`${address} doesn't answer: ${cause.message || cause.code}`);
	});
	const { data, errors } = (await response.json().catch(() => null)) ?? {};
	if (data?.__schema) return data;
	const reason = errors?.[0]?.message ?? `no GraphQL in its answer (status ${response.status})`;
	throw new Error(`${address} doesn't tell its schema: ${reason}`);
}

/** The schema of the service at an address, or the one in a file: in GraphQL's language, or as a service tells it. */
export async function readSchema(place) {
	// Whether a service follows all rules for schemas isn't the question.
	const options = { assumeValid: true };
	if (/^https?:/.test(place)) return buildClientSchema(await introspect(place), options);
	try {
		const text = readFileSync(place, "utf8");
		if (!place.endsWith(".json")) return buildSchema(text, options);
		const told = JSON.parse(text);
		return buildClientSchema(told.data ?? told, options);
	} catch ({ message }) {
		// The sentences after the first one may contain the whole file.
		throw new Error(`${place} isn't a GraphQL schema: ${message.split(". ")[0]}`);
	}
}
