import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

const saved = { data: { client: { id: "1" }, userErrors: [] } };
const refused = (...userErrors: { path: (string | number)[]; message: string }[]) => ({
	data: { data: { client: null, userErrors } },
});
const networkError = (networkErrors: string, cause?: Error) => ({
	errorType: "NetworkError",
	networkErrors,
	cause,
});

it.each([
	["saves", { data: saved }, saved],
	["needs no list of errors", { data: { client: { id: "1" } } }, { client: { id: "1" } }],
])("%s", async (_what, answer, expected) => {
	await expect(apolloFormSubmitPromise<unknown>(async () => answer)).resolves.toEqual(expected);
});

it.each([
	[
		"what the user has to change, by field",
		refused(
			{ path: ["input", "title"], message: "Too long" },
			{ path: ["input", "lineItems", 0, "name"], message: "Missing" },
			{ path: ["input", "title"], message: "Taken" },
			{ path: [], message: "Closed" },
		),
		{
			errorType: "UserErrors",
			userErrors: {
				"input.title": "Taken",
				"input.lineItems.0.name": "Missing",
				"": "Closed",
			},
		},
	],
	[
		"errors beside the data",
		{ data: saved, error: new Error("Half") },
		networkError("Half", new Error("Half")),
	],
	["no data at all", { data: undefined }, networkError("The service answered nothing")],
])("a save fails with %s", async (_what, answer, expected) => {
	await expect(apolloFormSubmitPromise<unknown>(async () => answer)).rejects.toEqual(expected);
});

it("a save fails with a call that does", async () => {
	const failure = new Error("Network request failed");
	await expect(apolloFormSubmitPromise(() => Promise.reject(failure))).rejects.toEqual(
		networkError("Network request failed", failure),
	);
});
