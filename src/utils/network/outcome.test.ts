import { getRetryAfterMs, isHtmlPage, outcomeOf } from ".";

const answer = (statusCode: number, bodyText = "{}", headers = {}, redirected = false) => ({
	message: `Received status code ${statusCode}`,
	statusCode,
	bodyText,
	response: { headers: new Headers(headers), redirected },
});
const page = "<!DOCTYPE html><title>Sign in to the hotel's network</title>";
const said = (code?: string, message = "Said no") => ({
	name: "CombinedGraphQLErrors",
	message,
	errors: [{ message: "Beside it" }, { message, extensions: { code } }],
});

test.each([
	["the service's no", answer(422), "refused"],
	["a right that is missing", answer(403), "refused"],
	["a refusal within the answer", said("FORBIDDEN"), "refused"],
	["a filter's page", answer(403, page), "unclear"],
	["a save that was sent elsewhere", answer(404, "{}", {}, true), "unclear"],
	["a gateway that has given up", answer(504, page), "unclear"],
	["a service that is renewed", answer(503), "unclear"],
	["a gateway's own number", answer(524), "unclear"],
	["a dead connection", new TypeError("Network request failed"), "unclear"],
	["too much at once", answer(429), "unsent"],
	["too much at once, on a page", answer(429, page), "unsent"],
	["too much at once, within the answer", said("THROTTLED"), "unsent"],
	["a fault of the service, within the answer", said("INTERNAL_SERVER_ERROR"), "failed"],
	["what took the service too long", said("TIMEOUT"), "unclear"],
	["the same, without a code", said(undefined, "Timeout on Client.id"), "unclear"],
	["what stands behind the service and is away", said("DOWNSTREAM_SERVICE_ERROR"), "unclear"],
	["a refusal without a code", said(), "refused"],
	["a connection that stalled while sending", answer(408), "unsent"],
	[
		"the same, in the storage's words",
		answer(400, "<?xml?><Error><Code>RequestTimeout</Code></Error>"),
		"unsent",
	],
	["a token that can't be had", new Error("No access token"), "unsent"],
	["a fault of the service", answer(500, page), "failed"],
	["what a form says of one of these", { networkErrors: "x", cause: answer(429) }, "unsent"],
	[
		"a form's save without any answer",
		{ networkErrors: "The service answered nothing" },
		"unclear",
	],
	["a fault of the app", new TypeError("x is not a function"), "refused"],
])("the outcome of a failed request: %s", (_, failure, outcome) => {
	expect(outcomeOf(failure)).toBe(outcome);
});

test("an XML error of the storage isn't an HTML page", () => {
	expect(isHtmlPage("<?xml?><Error><Code>AccessDenied</Code></Error>")).toBe(false);
	expect(isHtmlPage(page)).toBe(true);
});

test("`getRetryAfterMs` reads the requested wait, in seconds or as a date", () => {
	const inAMinute = new Date(Date.now() + 60_000).toUTCString();
	expect(getRetryAfterMs(answer(429, "", { "retry-after": "7" }))).toBe(7000);
	expect(getRetryAfterMs({ cause: answer(503, "", { "retry-after": inAMinute }) })).toBeGreaterThan(
		58_000,
	);
	expect(getRetryAfterMs(answer(503))).toBe(0);
});
