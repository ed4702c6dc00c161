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

export const RETRY_LINK = { MAX_ONLINE_ATTEMPTS: 5, FIRST_PAUSE: 300, LONGEST_PAUSE: 10_000 };
/** After this time a write fails for good, if the service answers other requests but always fails at this one. */
const SERVICE_FAILURE_TIMEOUT_MS = 10 * 60_000;

/** Emits when the phone is online again, which ends a pause early. */
const backOnline = onlineStatus.pipe(skip(1), filter(Boolean));

/** Exponential backoff with jitter, so that phones don't all retry at once. */
function pauseBefore(attempt: number): number {
	const { FIRST_PAUSE, LONGEST_PAUSE } = RETRY_LINK;
	return Math.min(LONGEST_PAUSE, FIRST_PAUSE * 2 ** (attempt - 1)) * (0.5 + Math.random() / 2);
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

		const noteFailure = (error: unknown): void => {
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
					noteFailure(error);
					if (shouldGiveUp(error)) return throwError(() => error);
					const pause = Math.max(pauseBefore(attempt), getRetryAfterMs(error));
					return race(timer(pause), backOnline);
				},
			}),
			catchError((error) =>
				storedAs
					? of({ errors: [{ message: `The service answers ${error}` }] })
					: throwError(() => error),
			),
		);
	});
