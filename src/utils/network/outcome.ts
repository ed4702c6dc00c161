import { isNetworkFailure } from "./isNetworkFailure";

/**
 * How a failed request ended. All error handling is based on this:
 *
 * |           | how it failed                                                 | was it done?     | what follows                             |
 * | --------- | ------------------------------------------------------------- | ---------------- | ---------------------------------------- |
 * | `unsent`  | it never left the phone, or was rejected with "not now"       | no               | it may be retried automatically          |
 * | `unclear` | no answer; an HTML page of a gateway, a filter or a hotel;    | perhaps, or soon | a search, until it can no longer arrive  |
 * |           | the service timed out, or is done but can't return the result |                  |                                          |
 * | `failed`  | the service reports an internal error                         | a search tells   | a later retry may succeed                |
 * | `refused` | the service refuses, or the app has a bug                     | no               | the user sees the reason; no retry helps |
 */
export type Outcome = "unsent" | "unclear" | "failed" | "refused";

/** HTTP statuses for "not now": request timeout, too early, too many requests. */
const NOT_NOW = [408, 425, 429];
const STUMBLED = [500, 501];

/** Error code for work that the service has done, but whose result it can't return. */
export const DONE_WITHOUT_RESULT = "DONE_UNTOLD";
/**
 * Maps the errors within an answer to outcomes; the first match counts, and anything else is a refusal. Some services
 * use `INTERNAL_SERVER_ERROR` for every error without a code, even for refusals, so retries of "failed" need a limit.
 */
const SAID: readonly [RegExp, Outcome][] = [
	[/^DONE_UNTOLD$|TIME_?D?_?OUT|UNAVAILABLE|DOWNSTREAM|^Timeout on /, "unclear"],
	[/^THROTTLED$/, "unsent"],
	[/^INTERNAL_SERVER_ERROR$/, "failed"],
];

interface Failure {
	name?: string;
	message?: string;
	/** Set for an HTTP error. */
	statusCode?: number;
	bodyText?: string;
	response?: Pick<Response, "headers" | "redirected">;
	/** Set for a GraphQL answer with errors. */
	errors?: readonly { message?: string; extensions?: { code?: unknown } }[];
	/** Set by a form's save. Without a `cause`, the service didn't answer. */
	networkErrors?: string;
	cause?: unknown;
}

/** The service and its file storage never answer with HTML, so an HTML page comes from a gateway or a filter. */
export const isHtmlPage = (text = ""): boolean => /^\s*</.test(text) && !text.includes("<Error>");

export function outcomeOf(failure: unknown): Outcome {
	if (typeof failure !== "object" || failure === null) return "refused";
	const { message, statusCode, bodyText, response, errors, networkErrors, cause } =
		failure as Failure;
	if (statusCode !== undefined) {
		// The file storage reports a stalled connection this way.
		if (NOT_NOW.includes(statusCode) || bodyText?.includes("<Code>RequestTimeout<"))
			return "unsent";
		if (STUMBLED.includes(statusCode)) return "failed";
		const isServices = statusCode >= 400 && statusCode < 500;
		// A redirect drops the request's body: its answer says nothing about the save.
		return isServices && !isHtmlPage(bodyText) && !response?.redirected ? "refused" : "unclear";
	}
	if (errors) {
		const words = errors.map(({ message, extensions }) => String(extensions?.code ?? message));
		return SAID.find(([said]) => words.some((word) => said.test(word)))?.[1] ?? "refused";
	}
	// Without a token no request is sent, and an offline phone can't renew its token.
	if (message === "No access token") return "unsent";
	if (isNetworkFailure(failure)) return "unclear";
	if (cause) return outcomeOf(cause);
	return networkErrors === undefined ? "refused" : "unclear";
}

/** Whether the service has given its final answer and stopped working on the request. */
export function isFinalResponse(failure: unknown): boolean {
	const { statusCode, errors } = (failure ?? {}) as Failure;
	const isAnswer = statusCode !== undefined || errors !== undefined;
	const outcome = outcomeOf(failure);
	return isAnswer && (outcome === "failed" || outcome === "refused");
}

/** How long the service asks clients to wait (`Retry-After`), in milliseconds; 0 if it doesn't say. */
export function getRetryAfterMs(failure: unknown): number {
	const { response, cause } = (failure ?? {}) as Failure;
	const wanted = response?.headers?.get("retry-after");
	if (!wanted) return cause ? getRetryAfterMs(cause) : 0;
	const seconds = Number(wanted);
	const rest = Number.isNaN(seconds) ? Date.parse(wanted) - Date.now() : seconds * 1000;
	return Math.max(0, rest || 0);
}
