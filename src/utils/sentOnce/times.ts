/** In milliseconds. */
export const usualTimes = {
	/** How long what was sent may still arrive, and the service be busy with it. */
	arrival: 30_000,
	/** Without an answer by then nobody knows what became of it. */
	patience: 60_000,
	/** For one look: the line may be slow, and a dead one must leave time for another. */
	look: 25_000,
	/** Between two looks; each is twice as long as the last one. */
	firstPause: 1000,
	longestPause: 16_000,
	/** Whoever waits for longer than that is told why. */
	silence: 3000,
	/** How long somebody may think about another try, before the money of this one is let go. */
	secondThoughts: 60_000,
};

/** Those that hold: tests shorten them. */
export const times = { ...usualTimes };
