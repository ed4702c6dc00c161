import { withTimeout } from "@/utils/withTimeout";

/** A fetch that takes longer doesn't hold back the next one. It may never be answered. */
const FETCH_TIMEOUT_MS = 5000;

/**
 * Combines fetches after schedule changes, which come in bursts, e.g. when the office moves a whole day. The first
 * change fetches at once. Changes during that fetch share one more, since the result may not include them. A fetch that
 * fails on a weak connection is repeated once the phone is back online.
 */
export function createScheduleRefetch(fetch: () => unknown) {
	let isFetching = false;
	/** The running fetch may not include the latest change. */
	let needsAnotherFetch = false;
	/** There are changes that no fetch has included yet. */
	let hasMissedChanges = false;
	let nextFetchAt = 0;
	let timer: ReturnType<typeof setTimeout> | undefined;

	const refetch = async () => {
		needsAnotherFetch = true;
		if (isFetching) return;
		isFetching = true;
		while (needsAnotherFetch) {
			needsAnotherFetch = false;
			// The result may not include changes from now on.
			hasMissedChanges = false;
			try {
				await withTimeout(Promise.resolve(fetch()), FETCH_TIMEOUT_MS);
			} catch {
				// The query shows its own error.
				hasMissedChanges = true;
			}
		}
		isFetching = false;
	};

	const noteMissedChanges = () => {
		hasMissedChanges = true;
	};

	/** Called when the user returns. Resets the pause, since messages about the user's own changes may still arrive. */
	const refetchMissedChanges = () => {
		nextFetchAt = 0;
		// A running fetch may have died with the connection.
		if (hasMissedChanges || isFetching) void refetch();
	};

	/** The first change calls `startRefetch` at once; later ones within the interval share one call at its end. */
	const refetchThrottled = (startRefetch: () => unknown, intervalMs: number) => {
		const waitMs = intervalMs ? nextFetchAt - Date.now() : 0;
		if (waitMs <= 0) {
			nextFetchAt = Date.now() + intervalMs;
			startRefetch();
			return;
		}
		noteMissedChanges();
		timer ??= setTimeout(() => {
			timer = undefined;
			// `refetchMissedChanges` may have fetched them meanwhile.
			if (hasMissedChanges) refetchThrottled(startRefetch, intervalMs);
		}, waitMs);
	};

	return {
		refetch,
		noteMissedChanges,
		refetchMissedChanges,
		refetchThrottled,
		stop: () => clearTimeout(timer),
	};
}
