import { ApolloLink } from "@apollo/client";
import { isQueryOperation } from "@apollo/client/utilities";
import { defer, retry, tap, throwError, timer } from "rxjs";
import { getRetryAfterMs, isDeviceOnline, outcomeOf } from "@/utils/network";

const PAUSE_MS = 1000;

/** After this time the user sees the error instead of waiting for another attempt. */
const RETRY_PERIOD_MS = 10_000;

/**
 * Retries a failed query once before the screen sees the error. Most failures are over a second later, and on many
 * screens missing data looks like "off" or "none". It doesn't retry while the phone is offline.
 *
 * Mutations aren't retried, since they may have been done. One that may safely run twice sets `mayRetry: true` in its context.
 *
 * An operation that the service turned away unprocessed (`unsent`) is retried for `RETRY_PERIOD_MS`, mutations
 * too.
 */
export function createSecondAttemptLink() {
	/** Queries that have failed already. `retryQuery` retries those, with growing pauses. */
	const failedQueries = new Set<string>();
	return new ApolloLink((operation, forward) => {
		const context = operation.getContext() as { mayRetry?: boolean };
		const mayRetry = context.mayRetry ?? isQueryOperation(operation.query);
		const queryKey = `${operation.operationName} ${JSON.stringify(operation.variables)}`;
		const startedAt = Date.now();
		const shouldRetry = (error: unknown, attempt: number, retryDelay: number): boolean => {
			if (failedQueries.has(queryKey) || !isDeviceOnline()) return false;
			if (Date.now() - startedAt + retryDelay >= RETRY_PERIOD_MS) return false;
			const outcome = outcomeOf(error);
			if (outcome === "unsent") return true;
			return mayRetry && attempt === 1 && outcome !== "refused";
		};
		return defer(() => forward(operation)).pipe(
			retry({
				delay(error, attempt) {
					const retryDelay = Math.max(PAUSE_MS * (0.8 + Math.random() / 5), getRetryAfterMs(error));
					return shouldRetry(error, attempt, retryDelay)
						? timer(retryDelay)
						: throwError(() => error);
				},
			}),
			tap({
				next: () => failedQueries.delete(queryKey),
				error() {
					if (mayRetry) failedQueries.add(queryKey);
				},
			}),
		);
	});
}
