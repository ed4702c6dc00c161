export { defaultRequestTimings, requestTimings } from "./requestTimings";
export { runCheck, useIsChecking } from "./runCheck";
export {
	retryRead,
	type SearchOutcome,
	searchForResult,
	UserCancelledError,
	waitUntilRequestExpired,
} from "./searchForResult";
