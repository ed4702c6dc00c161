import { pause } from "@/utils/pause";
import { withTimeout } from "@/utils/withTimeout";
import { requestTimings } from "./requestTimings";
import { runCheck } from "./runCheck";

/*
 * Rules for everything that must not happen twice: payments, transfers, cards, new records.
 *
 * 1. Without a network nothing is sent, and the user is told at once. A refusal is also told at once.
 * 2. The existing records are read before anything is sent (`retryRead`).
 * 3. A missing answer is not a failure: the service may still be processing the request. `findSent` searches until it
 *    finds the result.
 * 4. "It wasn't made" is shown only if a search was answered at a time when the request must have arrived.
 * 5. Without such an answer the outcome is unclear, and the next attempt begins with a search.
 */

/** The outcome of a request that got no answer. */
export type SearchOutcome<Found> =
	{ type: "found"; found: Found } | { type: "absent" } | { type: "unclear" };

interface Search {
	/** When the request was sent, by the phone's clock, in milliseconds. */
	sentAt: number;
	/** The service has given its final answer, so that one successful search is enough. */
	isAnswered?: boolean;
	/** The user isn't told about the search. */
	isQuiet?: boolean;
}

/** Searches for the result of a request without an answer. Each `look` queries the service. Never rejects. */
export function searchForResult<Found>(
	{ sentAt, isAnswered = false, isQuiet = false }: Search,
	look: () => Promise<Found | null | undefined | false>,
): Promise<SearchOutcome<Found>> {
	let begun = Date.now();
	// The phone's clock may have been set back since.
	const arrivesBy = Math.min(sentAt, begun) + requestTimings.maxArrivalMs;
	/** Extends the time limit by the time that the app was suspended, e.g. while the user was in the phone's settings. */
	const awake = async <Value>(step: Promise<Value>, longest: number): Promise<Value> => {
		const at = Date.now();
		const value = await step;
		begun += Math.max(0, Date.now() - at - longest);
		return value;
	};
	const search = async (): Promise<SearchOutcome<Found>> => {
		for (
			let wait = 0;
			;
			wait = Math.min(wait * 2 || requestTimings.firstRetryMs, requestTimings.maxRetryMs)
		) {
			const left = begun + requestTimings.searchTimeoutMs - Date.now();
			if (left < 2 * requestTimings.firstRetryMs) return { type: "unclear" };
			const untilArrival = arrivesBy - Date.now();
			const next = Math.min(wait, left - requestTimings.firstRetryMs);
			const rest = untilArrival > 0 ? Math.min(next, untilArrival) : next;
			if (wait) await awake(pause(rest), rest);
			const isLast = isAnswered || Date.now() >= arrivesBy;
			const limit = Math.min(
				requestTimings.queryTimeoutMs,
				begun + requestTimings.searchTimeoutMs - Date.now(),
			);
			const looked = withTimeout(look(), limit).then(
				(found) => ({ found }),
				() => undefined,
			);
			const answer = await awake(looked, limit);
			if (answer?.found) return { type: "found", found: answer.found };
			if (answer && isLast) return { type: "absent" };
		}
	};
	return isQuiet ? search() : runCheck(search);
}

/** Resolves once a request sent at `sentAt` can no longer arrive and overwrite what is sent now. */
export const waitUntilRequestExpired = (sentAt: number): Promise<void> =>
	runCheck(() => pause(Math.min(sentAt - Date.now(), 0) + requestTimings.maxArrivalMs));

/** `ask` rejects with this error to end the retries when the user has left. */
export class UserCancelledError extends Error {}

/** Retries, with backoff, a read that must succeed before anything is sent. */
export async function retryRead<Value>(ask: () => Promise<Value>): Promise<Value> {
	const begun = Date.now();
	for (let wait = requestTimings.firstRetryMs; ; wait *= 2) {
		try {
			return await withTimeout(ask(), requestTimings.queryTimeoutMs);
		} catch (error) {
			const isOver = Date.now() - begun + wait > requestTimings.firstRetryMs * 10;
			if (isOver || error instanceof UserCancelledError) throw error;
			await pause(wait);
		}
	}
}
