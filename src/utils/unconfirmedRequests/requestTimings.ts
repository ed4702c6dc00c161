export const defaultRequestTimings = {
	/** After this time without a response, the search for the result begins beside the request. */
	responseTimeoutMs: 15_000,
	/** How long a request may take to arrive and to be processed. */
	maxArrivalMs: 30_000,
	/** How long to search before the outcome counts as unclear. */
	searchTimeoutMs: 60_000,
	/** For one search query. A slow connection needs time, and after a dead one there must be time for another. */
	queryTimeoutMs: 25_000,
	/** The pause between two search queries. It doubles each time. */
	firstRetryMs: 1000,
	maxRetryMs: 16_000,
	/** A check that takes longer is shown to the user. */
	slowCheckMs: 3000,
	/** How long money stays reserved on a card while the user decides whether to try again. */
	cardHoldMs: 60_000,
};

/** The values in use; tests shorten them. */
export const requestTimings = { ...defaultRequestTimings };
