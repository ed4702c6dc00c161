import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { catchError, defer, filter, of, race, retry, skip, throwError, timer } from "rxjs";
import {
	getRetryAfterMs,
	isDeviceOnline,
	isFinalResponse,
	onlineStatus,
	outcomeOf,
} from "@/utils/network";
import { MissingDataError } from "./checkWrite";
import { millisecondsSinceStart, type WriteContext } from "./operationContext";

export const RETRY_LINK = { MAX_ONLINE_ATTEMPTS: 5 };
const FIRST_PAUSE_MS = 300;
const LONGEST_PAUSE_MS = 10_000;
/** After this time a write fails for good, if the service answers other requests but always fails at this one. */
const SERVICE_FAILURE_TIMEOUT_MS = 10 * 60_000;

/** Emits when the phone is online again, which ends a pause early. */
const backOnline = onlineStatus.pipe(skip(1), filter(Boolean));

/** Exponential backoff with jitter, so that phones don't all retry at once. */
function getPauseMs(attempt: number): number {
	return (
		Math.min(LONGEST_PAUSE_MS, FIRST_PAUSE_MS * 2 ** (attempt - 1)) * (0.5 + Math.random() / 2)
	);
}

/** Whether the service fails at this write alone: it has answered the query just before. */
const isFailureOfThisWrite = (error: unknown): boolean =>
	error instanceof MissingDataError ||
	(isFinalResponse(error) && !(ServerError.is(error) && error.statusCode === 401));

/**
 * Retries operations that got no response. A stored write is retried without a limit, unless the service fails at it
 * alone. Others fail after `maxOnlineAttempts`.
 */
export const createRetryLink = ({ maxOnlineAttempts }: { maxOnlineAttempts: number }) =>
	new ApolloLink((operation, forward) => {
		const { retriesItself, storedAs } = operation.getContext() as WriteContext;
		if (retriesItself) return forward(operation);
		let onlineAttempts = 0;
		/** Since when the service fails at this write, although it answers other requests. */
		let failingSince: number | undefined;

		const recordFailure = (error: unknown): void => {
			if (isDeviceOnline()) onlineAttempts++;
			if (!isFailureOfThisWrite(error)) failingSince = undefined;
			else failingSince ??= millisecondsSinceStart();
		};
		const shouldGiveUp = (error: unknown): boolean => {
			if (storedAs) {
				const now = millisecondsSinceStart();
				return failingSince !== undefined && now - failingSince > SERVICE_FAILURE_TIMEOUT_MS;
			}
			const outcome = outcomeOf(error);
			if (outcome === "failed" || outcome === "refused") return true;
			return onlineAttempts >= maxOnlineAttempts;
		};
		return defer(() => forward(operation)).pipe(
			retry({
				delay(error, attempt) {
					recordFailure(error);
					if (shouldGiveUp(error)) return throwError(() => error);
					const pauseMs = Math.max(getPauseMs(attempt), getRetryAfterMs(error));
					return race(timer(pauseMs), backOnline);
				},
			}),
			// A stored write ends with a response all the same: the persistence link keeps it as a refusal, which the user sees.
			catchError((error) =>
				storedAs
					? of({ errors: [{ message: `The service answers ${error}` }] })
					: throwError(() => error),
			),
		);
	});
