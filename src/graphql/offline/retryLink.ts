import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { catchError, defer, filter, of, race, retry, skip, throwError, timer } from "rxjs";
import { isDeviceOnline, isLastWord, online, outcomeOf, restWanted } from "@/utils/network";
import { UselessAnswer } from "./lookUp";
import { elapsed, type WriteContext } from "./operationContext";

export const RETRY_LINK = { MAX_ONLINE_ATTEMPTS: 5, FIRST_PAUSE: 300, LONGEST_PAUSE: 10_000 };
/** A service that fails at one write for so long, and answers others, won't take it any more. */
const PATIENCE = 10 * 60_000;

/** Then there is no point in waiting any longer. */
const backOnline = online.pipe(skip(1), filter(Boolean));

/** With some chance in it: a service that comes back isn't met by all phones at once. */
function pauseBefore(attempt: number): number {
	const { FIRST_PAUSE, LONGEST_PAUSE } = RETRY_LINK;
	return Math.min(LONGEST_PAUSE, FIRST_PAUSE * 2 ** (attempt - 1)) * (0.5 + Math.random() / 2);
}

/** The service has just answered a look, and fails at the write itself. */
const isAgainstWrite = (error: unknown): boolean =>
	error instanceof UselessAnswer ||
	(isLastWord(error) && !(ServerError.is(error) && error.statusCode === 401));

/**
 * Repeats what got no answer. A write that is kept on the phone never gives up, unless the service fails at it alone;
 * anything else does after so many attempts while online.
 */
export const createRetryLink = ({ maxOnlineAttempts }: { maxOnlineAttempts: number }) =>
	new ApolloLink((operation, forward) => {
		const { repeatsItself, storedAs } = operation.getContext() as WriteContext;
		if (repeatsItself) return forward(operation);
		let onlineAttempts = 0;
		let refusedSince: number | undefined;
		const isVain = (error: unknown) => {
			if (isDeviceOnline()) onlineAttempts++;
			refusedSince = isAgainstWrite(error) ? (refusedSince ?? elapsed()) : undefined;
			return storedAs
				? refusedSince !== undefined && elapsed() - refusedSince > PATIENCE
				: onlineAttempts >= maxOnlineAttempts || !["unsent", "unclear"].includes(outcomeOf(error));
		};
		return defer(() => forward(operation)).pipe(
			retry({
				delay: (error, attempt) =>
					isVain(error)
						? throwError(() => error)
						: race(timer(Math.max(pauseBefore(attempt), restWanted(error))), backOnline),
			}),
			catchError((error) =>
				storedAs
					? of({ errors: [{ message: `The service answers ${error}` }] })
					: throwError(() => error),
			),
		);
	});
