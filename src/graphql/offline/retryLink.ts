import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { defer, filter, race, retry, skip, throwError, timer } from "rxjs";
import { isDeviceOnline, isNetworkFailure, online } from "@/utils/network";
import type { WriteContext } from "./operationContext";

export const RETRY_LINK = { MAX_ONLINE_ATTEMPTS: 5, FIRST_PAUSE: 300, LONGEST_PAUSE: 10_000 };

/** The service, or what stands before it, can't answer just now. */
const BUSY = [502, 503, 504];

/** Then there is no point in waiting any longer. */
const backOnline = online.pipe(skip(1), filter(Boolean));

/** Whether another attempt may go well: no answer came, or one that says "not now". */
export const mayPass = (error: unknown): boolean =>
	ServerError.is(error) ? BUSY.includes(error.statusCode) : isNetworkFailure(error);

/** With some chance in it: a service that comes back isn't met by all phones at once. */
function pauseBefore(attempt: number): number {
	const { FIRST_PAUSE, LONGEST_PAUSE } = RETRY_LINK;
	return Math.min(LONGEST_PAUSE, FIRST_PAUSE * 2 ** (attempt - 1)) * (0.5 + Math.random() / 2);
}

/**
 * Repeats what got no answer. A write that is kept on the phone never gives up; anything else does after
 * so many attempts while online.
 */
export const createRetryLink = ({ maxOnlineAttempts }: { maxOnlineAttempts: number }) =>
	new ApolloLink((operation, forward) => {
		if ((operation.getContext() as WriteContext).repeatsItself) return forward(operation);
		let onlineAttempts = 0;
		return defer(() => forward(operation)).pipe(
			retry({
				delay(error, attempt) {
					const { storedAs } = operation.getContext() as WriteContext;
					if (isDeviceOnline()) onlineAttempts++;
					return storedAs || (mayPass(error) && onlineAttempts < maxOnlineAttempts)
						? race(timer(pauseBefore(attempt)), backOnline)
						: throwError(() => error);
				},
			}),
		);
	});
