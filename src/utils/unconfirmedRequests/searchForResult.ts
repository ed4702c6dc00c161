import { pause } from "@/utils/pause";
import { withTimeout } from "@/utils/withTimeout";
import { requestTimings } from "./requestTimings";
import { runCheck } from "./runCheck";

/** The outcome of a request that got no response. */
export type SearchOutcome<Found> =
	{ type: "found"; found: Found } | { type: "absent" } | { type: "unclear" };

interface Search {
	/** When the request was sent, by the phone's clock, in milliseconds. */
	sentAt: number;
	/** The service has given its final response, so that one successful query is enough. */
	isAnswered?: boolean;
	/** The user isn't told about the search. */
	isQuiet?: boolean;
}

/** Searches for the result of a request without a response. Never rejects. */
export function searchForResult<Found>(
	{ sentAt, isAnswered = false, isQuiet = false }: Search,
	queryResult: () => Promise<Found | null | undefined | false>,
): Promise<SearchOutcome<Found>> {
	let startedAt = Date.now();
	// The phone's clock may have been set back since.
	const mustHaveArrivedAt = Math.min(sentAt, startedAt) + requestTimings.maxArrivalMs;
	const getRemainingMs = () => startedAt + requestTimings.searchTimeoutMs - Date.now();

	/** Extends the search by the time that the app was suspended, e.g. while the user was in the phone's settings. */
	async function runStep<Value>(step: Promise<Value>, maxStepMs: number): Promise<Value> {
		const stepStartedAt = Date.now();
		const value = await step;
		const suspendedMs = Date.now() - stepStartedAt - maxStepMs;
		startedAt += Math.max(0, suspendedMs);
		return value;
	}

	async function pauseBeforeRetry(retryMs: number): Promise<void> {
		// Leaves some time for the next query.
		let pauseMs = Math.min(retryMs, getRemainingMs() - requestTimings.firstRetryMs);
		const untilArrivalMs = mustHaveArrivedAt - Date.now();
		if (untilArrivalMs > 0) pauseMs = Math.min(pauseMs, untilArrivalMs);
		await runStep(pause(pauseMs), pauseMs);
	}

	async function search(): Promise<SearchOutcome<Found>> {
		let retryMs = 0;
		while (getRemainingMs() >= 2 * requestTimings.firstRetryMs) {
			if (retryMs > 0) await pauseBeforeRetry(retryMs);
			// A query that starts earlier could miss a request that arrives after it.
			const isConclusive = isAnswered || Date.now() >= mustHaveArrivedAt;
			const queryTimeoutMs = Math.min(requestTimings.queryTimeoutMs, getRemainingMs());
			const query = withTimeout(queryResult(), queryTimeoutMs).then(
				(found) => ({ found }),
				() => undefined,
			);
			const result = await runStep(query, queryTimeoutMs);
			if (result?.found) return { type: "found", found: result.found };
			if (result && isConclusive) return { type: "absent" };
			const nextRetryMs = retryMs === 0 ? requestTimings.firstRetryMs : 2 * retryMs;
			retryMs = Math.min(nextRetryMs, requestTimings.maxRetryMs);
		}
		return { type: "unclear" };
	}

	return isQuiet ? search() : runCheck(search);
}
