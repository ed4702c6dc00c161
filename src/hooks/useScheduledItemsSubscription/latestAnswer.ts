import { withTimeout } from "@/utils/withTimeout";

/** A fetch that takes longer doesn't hold back the next one. It may never be answered. */
const PATIENCE = 5000;

/**
 * Combines fetches after schedule changes, which come in bursts, e.g. when the office moves a whole day. The first
 * change fetches at once. Changes during that fetch share one more, since the answer may not include them. A fetch that
 * fails on a weak connection is repeated once the phone is back online.
 */
export function createLatestAnswer(fetch: () => unknown) {
	let isFetching = false;
	let isOutdated = false;
	let isMissed = false;
	let nextAt = 0;
	let timer: ReturnType<typeof setTimeout> | undefined;

	const fetchAgain = async () => {
		isOutdated = true;
		if (isFetching) return;
		isFetching = true;
		while (isOutdated) {
			isOutdated = false;
			// The answer may not include changes from now on.
			isMissed = false;
			try {
				await withTimeout(Promise.resolve(fetch()), PATIENCE);
			} catch {
				// The query shows its own error.
				isMissed = true;
			}
		}
		isFetching = false;
	};
	const noteMissed = () => {
		isMissed = true;
	};
	/** Called when the user returns. Resets the pause, since messages about the user's own changes may still arrive. */
	const fetchMissed = () => {
		nextAt = 0;
		// A running fetch may have died with the connection.
		if (isMissed || isFetching) void fetchAgain();
	};
	/** Throttles: the first change calls `fetchNews` at once; later ones within the pause share one call at its end. */
	const followChange = (fetchNews: () => unknown, pause: number) => {
		const wait = pause && nextAt - Date.now();
		if (wait <= 0) {
			nextAt = Date.now() + pause;
			fetchNews();
			return;
		}
		noteMissed();
		timer ??= setTimeout(() => {
			timer = undefined;
			// `fetchMissed` may have fetched them meanwhile.
			if (isMissed) followChange(fetchNews, pause);
		}, wait);
	};
	return { fetchAgain, noteMissed, fetchMissed, followChange, end: () => clearTimeout(timer) };
}
