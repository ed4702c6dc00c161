import { isDeviceOnline } from "./onlineStatus";

/** The messages of phones, browsers and our own time limit if there was no response. */
const NO_RESPONSE_MESSAGE =
	/fetch failed|failed to fetch|network ?(request failed|error|connection was lost)|load failed|timed? ?out/i;

/**
 * Thrown where the app finds that the service hasn't responded. Its message is one of those above, since a form's error
 * only keeps the message.
 */
export class NoResponseError extends Error {
	constructor(reason?: string) {
		super(reason ? `Network error: ${reason}` : "Network request failed");
	}
}

/**
 * Whether an operation failed because the service couldn't be reached, rather than by its response. This includes a token
 * that can't be renewed while the phone is offline.
 */
export function isNetworkFailure(error: unknown): boolean {
	if (typeof error !== "object" || error === null) return false;
	const { name, message, statusCode } = error as Partial<Error> & { statusCode?: unknown };
	if (statusCode !== undefined || name === "CombinedGraphQLErrors") return false;
	if (name === "TimeoutError") return true;
	if (NO_RESPONSE_MESSAGE.test(message ?? "")) return true;
	return !isDeviceOnline() && /No access token/.test(message ?? "");
}
