/** @jest-environment node */
import { execFile } from "node:child_process";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { buildSchema, introspectionFromSchema, printSchema } from "graphql";
import { schema } from "../service/core/schema";

/** What is changed in a copy of the schema, and the difference that is listed. */
const schemaChanges = [
	["  secondaryName: String\n", "", 'Cannot query field "secondaryName" on type "Client".'],
	["  job(id: EncodedId!): Job\n", "", 'Cannot query field "job" on type "Query".'],
	[
		"clients(filter: ClientsFilter, ",
		"clients(",
		'Unknown argument "filter" on field "Query.clients".',
	],
	[
		"visit(",
		"visit(day: Int!, ",
		'Field "visit" argument "day" of type "Int!" is required, but it was not provided.',
	],
	[
		"isCompany: Boolean!",
		"isCompany: Boolean",
		'Field "Client.isCompany" is "Boolean", but the app expects "Boolean!".',
	],
	[
		"input ClientAddressInput {",
		"input ClientAddressInput { zone: Int!",
		'Field "ClientAddressInput.zone" of required type "Int!" was not provided.',
	],
] as const;
const changedSchema = schemaChanges.reduce(
	(text, [from, to]) => text.replace(from, to),
	printSchema(schema),
);

const responses: Record<string, string> = {
	"/same": JSON.stringify({ data: introspectionFromSchema(schema) }),
	"/changed": JSON.stringify({ data: introspectionFromSchema(buildSchema(changedSchema)) }),
	"/page": "<html>Please sign in</html>",
};
const server = createServer(({ url = "" }, response) => response.end(responses[url]));
beforeAll(() => new Promise<void>((done) => void server.listen(0, "127.0.0.1", done)));
afterAll(() => void server.close());

/** Compares the app's documents with the schema at a path. */
const compareWith = (path: string) =>
	new Promise<{ succeeded: boolean; lines: string[] }>((resolve) => {
		const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}${path}`;
		execFile(
			process.execPath,
			["scripts/types.mjs", "--against", address],
			(error, output, errorOutput) =>
				resolve({
					succeeded: !error,
					lines: `${output}${errorOutput}`.replace(address, "It").trim().split("\n"),
				}),
		);
	});

test("what the app needs and another schema lacks is listed once", async () => {
	const [same, other, page] = await Promise.all(["/same", "/changed", "/page"].map(compareWith));
	expect(same).toEqual({ succeeded: true, lines: ["It has all that the app needs"] });
	expect(page).toEqual({
		succeeded: false,
		lines: ["It doesn't tell its schema: no GraphQL in its answer (status 200)"],
	});
	expect(other?.succeeded).toBe(false);
	const differences = other?.lines.filter((line) => line.endsWith("."));
	expect(differences?.sort()).toEqual(schemaChanges.map(([, , difference]) => difference).sort());
	expect(other?.lines).toContainEqual(
		expect.stringMatching(/^\t\d+ operations, as in src\/.*\.ts$/),
	);
});
