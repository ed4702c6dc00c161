import { isNetworkFailure } from "./isNetworkFailure";

/**
 * How a failed request ended. All error handling is based on this:
 *
 * |           | how it failed                                                 | was it done?     | what follows                             |
 * | --------- | ------------------------------------------------------------- | ---------------- | ---------------------------------------- |
 * | `unsent`  | it never left the phone, or was rejected with "not now"       | no               | it may be retried automatically          |
 * | `unclear` | no response; an HTML page of a gateway, a filter or a hotel;  | perhaps, or soon | a search, until it can no longer arrive  |
 * |           | the service timed out, or is done but can't return the result |                  |                                          |
 * | `failed`  | the service reports an internal error                         | a search tells   | a later retry may succeed                |
 * | `refused` | the service refuses, or the app has a bug                     | no               | the user sees the reason; no retry helps |
 */
export type Outcome = "unsent" | "unclear" | "failed" | "refused";

/** HTTP statuses for "not now": request timeout, too early, too many requests. */
const NOT_NOW_STATUSES = [408, 425, 429];
const INTERNAL_ERROR_STATUSES = [500, 501];

/** Error code for work that the service has done, but whose result it can't return. */
export const DONE_WITHOUT_RESULT = "DONE_UNTOLD";
/**
 * The outcomes by the code or message of a GraphQL error; the first match counts, and anything else is a refusal. Some
 * services use `INTERNAL_SERVER_ERROR` for every error without a code, even for refusals, so retries of "failed" need a
 * limit.
 */
const GRAPHQL_ERROR_OUTCOMES: readonly { pattern: RegExp; outcome: Outcome }[] = [
	{
		pattern: /^DONE_UNTOLD$|TIME_?D?_?OUT|UNAVAILABLE|DOWNSTREAM|^Timeout on /,
		outcome: "unclear",
	},
	{ pattern: /^THROTTLED$/, outcome: "unsent" },
	{ pattern: /^INTERNAL_SERVER_ERROR$/, outcome: "failed" },
];

interface HttpError {
	statusCode: number;
	bodyText?: string;
	response?: Pick<Response, "headers" | "redirected">;
}

type GraphQLErrors = readonly { message?: string; extensions?: { code?: unknown } }[];

interface Failure extends Partial<HttpError> {
	message?: string;
	/** Set for a GraphQL response with errors. */
	errors?: GraphQLErrors;
	/** Set by a form's save. Without a `cause`, the service didn't respond. */
	networkErrors?: string;
	cause?: unknown;
}

/** The service and its file storage never respond with HTML, so an HTML page comes from a gateway or a filter. */
export const isHtmlPage = (text = ""): boolean => /^\s*</.test(text) && !text.includes("<Error>");

function outcomeOfHttpError({ statusCode, bodyText, response }: HttpError): Outcome {
	if (NOT_NOW_STATUSES.includes(statusCode)) return "unsent";
	// The file storage reports a stalled connection this way.
	if (bodyText?.includes("<Code>RequestTimeout<")) return "unsent";
	if (INTERNAL_ERROR_STATUSES.includes(statusCode)) return "failed";
	// A redirect drops the request's body: its response says nothing about the save.
	if (isHtmlPage(bodyText) || response?.redirected) return "unclear";
	const isClientError = statusCode >= 400 && statusCode < 500;
	return isClientError ? "refused" : "unclear";
}

function outcomeOfGraphQLErrors(errors: GraphQLErrors): Outcome {
	const codes = errors.map(({ message, extensions }) => String(extensions?.code ?? message));
	const match = GRAPHQL_ERROR_OUTCOMES.find(({ pattern }) =>
		codes.some((code) => pattern.test(code)),
	);
	return match?.outcome ?? "refused";
}

export function outcomeOf(error: unknown): Outcome {
	if (typeof error !== "object" || error === null) return "refused";
	const { message, statusCode, bodyText, response, errors, networkErrors, cause }: Failure = error;
	if (statusCode !== undefined) return outcomeOfHttpError({ statusCode, bodyText, response });
	if (errors) return outcomeOfGraphQLErrors(errors);
	// Without a token no request is sent, and an offline phone can't renew its token.
	if (message === "No access token") return "unsent";
	if (isNetworkFailure(error)) return "unclear";
	if (cause) return outcomeOf(cause);
	return networkErrors === undefined ? "refused" : "unclear";
}

/** Whether the service has given its final response and stopped working on the request. */
export function isFinalResponse(error: unknown): boolean {
	const { statusCode, errors }: Failure = error ?? {};
	const hasResponse = statusCode !== undefined || errors !== undefined;
	const outcome = outcomeOf(error);
	return hasResponse && (outcome === "failed" || outcome === "refused");
}

/** How long the service asks clients to wait (`Retry-After`), in milliseconds; 0 if it doesn't say. */
export function getRetryAfterMs(error: unknown): number {
	const { response, cause }: Failure = error ?? {};
	const retryAfter = response?.headers?.get("retry-after");
	if (!retryAfter) return cause ? getRetryAfterMs(cause) : 0;
	// The header contains either seconds or a date.
	const seconds = Number(retryAfter);
	const milliseconds = Number.isNaN(seconds) ? Date.parse(retryAfter) - Date.now() : seconds * 1000;
	return Number.isNaN(milliseconds) ? 0 : Math.max(0, milliseconds);
}
