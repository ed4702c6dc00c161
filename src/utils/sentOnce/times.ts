/** In milliseconds. */
export const usualTimes = {
	/** After this time without an answer, the search for the result begins beside the request. */
	answer: 15_000,
	/** How long a request may take to arrive and to be processed. */
	arrival: 30_000,
	/** How long to search before the outcome counts as unclear. */
	patience: 60_000,
	/** For one search query. A slow connection needs time, and after a dead one there must be time for another. */
	look: 25_000,
	/** The pause between two search queries. It doubles each time. */
	firstPause: 1000,
	longestPause: 16_000,
	/** A check that takes longer is shown to the user. */
	silence: 3000,
	/** How long money stays reserved on a card while the user decides whether to try again. */
	secondThoughts: 60_000,
};

/** The values in use; tests shorten them. */
export const times = { ...usualTimes };
