import { isNetworkFailure } from "./isNetworkFailure";

/**
 * What became of something that was asked of the service, or sent to it. Whatever judges a failure goes by this:
 *
 * |           | how it failed                                                | was it done?       | what follows                          |
 * | --------- | ------------------------------------------------------------ | ------------------ | ------------------------------------- |
 * | `unsent`  | it never left, or was turned away at the door: "not now"     | no                 | it may go again unasked               |
 * | `unclear` | no answer, or that of a gateway, a filter or a hotel's page; | perhaps, or soon   | a look, for as long as it may arrive  |
 * |           | it took the service too long; it is done, and can't be told  |                    |                                       |
 * | `failed`  | the service says that it has stumbled over it                | a look tells       | it may go well another time           |
 * | `refused` | the service says no, or the app itself is at fault           | no                 | the reason is told; asking again is vain |
 */
type Outcome = "unsent" | "unclear" | "failed" | "refused";

/** Timed out while it was being received; too early; too many. */
const NOT_NOW = [408, 425, 429];
const STUMBLED = [500, 501];

/** The code of an error where the service has done the work, and can't say what came of it. */
export const DONE_UNTOLD = "DONE_UNTOLD";
/**
 * What the errors within an answer say, in the order in which they count. Every other one is a no. Some services
 * give every fault without a code `INTERNAL_SERVER_ERROR`, a real no too: whoever asks again has an end to it.
 */
const SAID: readonly [RegExp, Outcome][] = [
	[/^DONE_UNTOLD$|TIME_?D?_?OUT|UNAVAILABLE|DOWNSTREAM|^Timeout on /, "unclear"],
	[/^THROTTLED$/, "unsent"],
	[/^INTERNAL_SERVER_ERROR$/, "failed"],
];

interface Failure {
	name?: string;
	message?: string;
	/** Of an answer over HTTP, with its text. */
	statusCode?: number;
	bodyText?: string;
	response?: Pick<Response, "headers" | "redirected">;
	/** Of an answer of GraphQL. */
	errors?: readonly { message?: string; extensions?: { code?: unknown } }[];
	/** Of a form's save, which may have no other cause than that the service answered nothing. */
	networkErrors?: string;
	cause?: unknown;
}

/** The service and its storage answer with data, whatever the status: a page is somebody else's. */
export const isPage = (text = ""): boolean => /^\s*</.test(text) && !text.includes("<Error>");

export function outcomeOf(failure: unknown): Outcome {
	if (typeof failure !== "object" || failure === null) return "refused";
	const { message, statusCode, bodyText, response, errors, networkErrors, cause } =
		failure as Failure;
	if (statusCode !== undefined) {
		// So the storage says that a line has stalled.
		if (NOT_NOW.includes(statusCode) || bodyText?.includes("<Code>RequestTimeout<"))
			return "unsent";
		if (STUMBLED.includes(statusCode)) return "failed";
		const isServices = statusCode >= 400 && statusCode < 500;
		// Whoever is sent elsewhere with a save arrives there without it.
		return isServices && !isPage(bodyText) && !response?.redirected ? "refused" : "unclear";
	}
	if (errors) {
		const words = errors.map(({ message, extensions }) => String(extensions?.code ?? message));
		return SAID.find(([said]) => words.some((word) => said.test(word)))?.[1] ?? "refused";
	}
	// Nothing leaves without a token, and none can be had on a dead line.
	if (message === "No access token") return "unsent";
	if (isNetworkFailure(failure)) return "unclear";
	if (cause) return outcomeOf(cause);
	return networkErrors === undefined ? "refused" : "unclear";
}

/** The service has answered, and isn't at work on it any more. */
export function isLastWord(failure: unknown): boolean {
	const { statusCode, errors } = (failure ?? {}) as Failure;
	const isAnswer = statusCode !== undefined || errors !== undefined;
	return isAnswer && ["failed", "refused"].includes(outcomeOf(failure));
}

/** How long the service wants to be left alone, in milliseconds, where that can be read. */
export function restWanted(failure: unknown): number {
	const { response, cause } = (failure ?? {}) as Failure;
	const wanted = response?.headers?.get("retry-after");
	if (!wanted) return cause ? restWanted(cause) : 0;
	const seconds = Number(wanted);
	const rest = Number.isNaN(seconds) ? Date.parse(wanted) - Date.now() : seconds * 1000;
	return Math.max(0, rest || 0);
}
