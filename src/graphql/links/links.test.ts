import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { ServerError, ServerParseError } from "@apollo/client/errors";
import { renderHook } from "@testing-library/react-native";
import { NEVER, of, throwError } from "rxjs";
import { type AccessToken, getAccessToken } from "@/modules/Authentication/tokens";
import { outside } from "@/platform/outside";
import { useAuthEventLogoutMonitor } from "@/utils/authEvents";
import { isNetworkFailure, outcomeOf } from "@/utils/network";
import { createAuthLink, createErrorLink, withTimeLimit } from ".";

jest.mock("@/modules/Authentication/tokens", () => ({
	...jest.requireActual("@/modules/Authentication/tokens"),
	getAccessToken: jest.fn(),
}));
const nextToken = (token?: string) =>
	jest.mocked(getAccessToken).mockResolvedValueOnce(token as AccessToken | undefined);

const token = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`;
const OURS = token({ user_id: 7 });
const IDENTITY_PROVIDERS = token({ sub: "maya" });

const refusal = (status: number, bodyText = "") =>
	throwError(
		() => new ServerError("Refused", { response: new Response("", { status }), bodyText }),
	);

/** Sends a query called `name` through the steps; `service` answers and sees what arrives. */
function send(
	service: ApolloLink.RequestHandler,
	{ name = "Jobs", steps = [createAuthLink()] } = {},
) {
	const link = ApolloLink.from([...steps, new ApolloLink(service)]);
	const client = new ApolloClient({ link, cache: new InMemoryCache() });
	return client.query({ query: gql`query ${name} { jobs }`, errorPolicy: "all" });
}

beforeEach(() => {
	outside.reset();
	jest.mocked(getAccessToken).mockReset().mockResolvedValue(undefined);
});

test("a query without a token fails unsent, a sign-in query goes without, and a repetition gets a new one", async () => {
	const arrived: unknown[] = [];
	const service: ApolloLink.RequestHandler = (operation) => {
		const { headers, tokenType } = operation.getContext();
		arrived.push([headers?.["x-api-access-token"], tokenType]);
		return of({ data: { jobs: 1 } });
	};
	expect((await send(service)).error?.message).toBe("No access token");
	expect(arrived).toEqual([]);

	await send(service, { name: "InvitedUser" });
	nextToken(IDENTITY_PROVIDERS);
	nextToken(OURS);
	const twice = new ApolloLink((operation, forward) => {
		forward(operation).subscribe();
		return forward(operation);
	});
	await send(service, { steps: [twice, createAuthLink()] });
	expect(arrived).toEqual([
		[undefined, undefined],
		[IDENTITY_PROVIDERS, "auth0"],
		[OURS, "brisko"],
	]);
});

type Circumstances = { now?: string; turned?: boolean; page?: string };
test.each<[string, number, string, Circumstances, string | undefined]>([
	["a refused token of the identity provider", 401, IDENTITY_PROVIDERS, {}, "BLOCKED"],
	["a banned person", 403, IDENTITY_PROVIDERS, {}, "BANNED"],
	["the service's own token", 403, OURS, {}, undefined],
	["a late refusal, somebody else is signed in", 401, IDENTITY_PROVIDERS, { now: OURS }, undefined],
	["a broken service", 500, IDENTITY_PROVIDERS, {}, undefined],
	["a network's own page", 401, IDENTITY_PROVIDERS, { page: "<html>Log in</html>" }, undefined],
	// In the offline clients, the auth link comes after the error link.
	["the steps in the other order", 401, IDENTITY_PROVIDERS, { turned: true }, "BLOCKED"],
])("signing out: %s", async (_, status, sent, { now = sent, turned = false, page }, reason) => {
	const events: string[] = [];
	renderHook(() => useAuthEventLogoutMonitor((event) => events.push(event.reason)));
	nextToken(sent);
	nextToken(now);
	const steps = [createAuthLink(), createErrorLink()];
	const { error } = await send(() => refusal(status, page), {
		steps: turned ? steps.reverse() : steps,
	});
	expect(error).toBeInstanceOf(ServerError);
	await Promise.resolve();
	expect(events).toEqual(reason ? [`GQL_DETECTED_ACCOUNT_${reason}`] : []);
	expect(outside.reported("error")).toHaveLength(1);
});

test("a field that the service no longer knows asks for an update, and its answer reaches the screen", async () => {
	const errors = [1, 2].map((at) => ({
		message: `No field ${at}`,
		extensions: { code: "undefinedField", value: { phone: "208 555 0101" }, problems: ["208"] },
	}));
	const service = () => of({ data: { jobs: 3 }, errors });
	const { data } = await send(service, { steps: [createErrorLink()] });
	expect(data).toEqual({ jobs: 3 });
	expect(outside.reported("alert shown")).toHaveLength(2);
	const reports = outside.reported("error");
	expect(reports.map(({ error }) => error)).toEqual(["No field 1", "No field 2"]);
	expect(JSON.stringify(reports)).not.toContain("208");
});

test("a connection that dies silently ends as a network failure, which nobody reports", async () => {
	const steps = [createErrorLink(), withTimeLimit(new ApolloLink(() => NEVER), 20)];
	const { error } = await send(() => NEVER, { steps });
	expect(isNetworkFailure(error)).toBe(true);
	expect(outside.reported("error")).toEqual([]);
});

test.each([{ errors: "boom" }, { errors: null }, {}, "Welcome to the guest network"])(
	"%j is no answer, but a failure of the network",
	async (body) => {
		const link = withTimeLimit(new ApolloLink(() => of(body as ApolloLink.Result)));
		const client = new ApolloClient({ link, cache: new InMemoryCache() });
		const { error } = await client.query({ query: gql`query { jobs }`, errorPolicy: "all" });
		expect(isNetworkFailure(error)).toBe(true);
	},
);

test("half an answer is a failure of the network too", async () => {
	const bodyText = '{"data":{"jo';
	const half = new ServerParseError(new SyntaxError("Unexpected end"), {
		response: new Response(bodyText),
		bodyText,
	});
	const steps = [withTimeLimit(new ApolloLink(() => throwError(() => half)))];
	const { error } = await send(() => NEVER, { steps });
	expect(isNetworkFailure(error)).toBe(true);
});

test.each<[string, string, ApolloLink.Result, string]>([
	["a refusal", "mutation", { data: { save: null }, errors: [{ message: "No" }] }, "refused"],
	[
		"a refusal of what was typed, whatever else fails",
		"mutation",
		{
			data: { save: { note: null, userErrors: [{ message: "Too long" }] } },
			errors: [{ message: "Away", path: ["save", "note"] }],
		},
		"refused",
	],
	[
		"a stumble before the work",
		"mutation",
		{
			data: { save: null },
			errors: [{ message: "!", path: ["save"], extensions: { code: "INTERNAL_SERVER_ERROR" } }],
		},
		"failed",
	],
	[
		"an error below the write, whatever it says",
		"mutation",
		{
			data: { save: null },
			errors: [{ message: "!", path: ["save", "userErrors"], extensions: { code: "FORBIDDEN" } }],
		},
		"unclear",
	],
	[
		"the same, where the service names no path",
		"mutation",
		{
			data: { save: null },
			errors: [{ message: "Cannot return null for non-nullable field SavePayload.userErrors" }],
		},
		"unclear",
	],
	[
		"a question that took too long",
		"query",
		{ data: { save: null }, errors: [{ message: "Timeout on Client.id", path: ["save", "id"] }] },
		"unclear",
	],
])("%s has the right outcome", async (_, kind, answer, outcome) => {
	const link = withTimeLimit(new ApolloLink(() => of(answer)));
	const client = new ApolloClient({ link, cache: new InMemoryCache() });
	const document = gql(`${kind} { save { note { id } } }`);
	const asked =
		kind === "query" ? client.query({ query: document }) : client.mutate({ mutation: document });
	expect(outcomeOf(await asked.catch((error) => error))).toBe(outcome);
});
