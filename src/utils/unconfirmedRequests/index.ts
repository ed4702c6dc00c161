/*
 * Rules for everything that must not happen twice: payments, transfers, cards, new records.
 *
 * 1. Without a network nothing is sent, and the user is told at once. A refusal is also told at once.
 * 2. The existing records are read before anything is sent (`retryRead`).
 * 3. A missing response is not a failure: the service may still be processing the request. `searchForResult` searches
 *    until it finds the result.
 * 4. "It wasn't made" is shown only if a search got its response at a time when the request must have arrived.
 * 5. Without such a response the outcome is unclear, and the next attempt begins with a search.
 */
export { defaultRequestTimings, requestTimings } from "./requestTimings";
export { retryRead, UserCancelledError } from "./retryRead";
export { runCheck, useIsChecking } from "./runCheck";
export { type SearchOutcome, searchForResult } from "./searchForResult";
export { waitUntilRequestExpired } from "./waitUntilRequestExpired";
