/**
 * Changes come in bursts, such as when the office moves a whole day. The first one fetches at once; those
 * that come before the answer share one more fetch after it, as the answer may not know of them yet. On a
 * weak line the news may come through and the answer not: it is fetched when the line is back.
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
			// The answer may not know of what is noted from now on.
			isMissed = false;
			try {
				await fetch();
			} catch {
				// The query itself tells of its failure.
				isMissed = true;
			}
		}
		isFetching = false;
	};
	const noteMissed = () => {
		isMissed = true;
	};
	/** For whoever comes back. News of what he has just changed himself may still be on their way. */
	const fetchMissed = () => {
		nextAt = 0;
		// One that is under way may have died with the line.
		if (isMissed || isFetching) void fetchAgain();
	};
	/** The first change calls `fetchNews` at once; those in the pause after it call it together, at its end. */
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
			// Whoever has come back meanwhile has them all.
			if (isMissed) followChange(fetchNews, pause);
		}, wait);
	};
	return { fetchAgain, noteMissed, fetchMissed, followChange, end: () => clearTimeout(timer) };
}
