import { type FormSubmitError, FormSubmitErrorType, UNCONFIRMED } from "@/tessaline";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { requestTimings, runCheck, searchForResult } from "@/utils/unconfirmedRequests";
import { withTimeout } from "@/utils/withTimeout";
import { notSentError } from "./notSentError";
import { saveOutcomeOf } from "./saveOutcome";

/** The outcome is unknown. The form says so, and that the next save checks it first. */
export class UnconfirmedError extends Error {
	readonly errorType = FormSubmitErrorType.NetworkError;
	readonly networkErrors = UNCONFIRMED;
}

export const isRefusal = (
	error: unknown,
): error is Extract<FormSubmitError, { userErrors: unknown }> =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/** Whether the service has answered, so that the request won't be processed any more. */
export function hasServiceResponded(error: unknown): boolean {
	const outcome = outcomeOf(error);
	return isRefusal(error) || outcome === "failed" || outcome === "refused";
}

type FindResult<Result> = () => Promise<Result | null | undefined | false>;

/**
 * Waits for the response, and after a while also searches for the result. What isn't found may still arrive, as long as the
 * request has no response.
 */
async function waitForResult<Result>(
	request: Promise<Result>,
	find: FindResult<Result>,
): Promise<Result> {
	let hasEnded = false;
	const markAsEnded = () => {
		hasEnded = true;
	};
	const requestEnd = request.then(markAsEnded, markAsEnded);
	await withTimeout(requestEnd, requestTimings.responseTimeoutMs).catch(() => undefined);
	const search = async () => {
		while (!hasEnded) {
			const found = await find().catch(() => undefined);
			if (found) return found;
			await pause(requestTimings.maxRetryMs);
		}
		return request;
	};
	return hasEnded ? request : runCheck(() => Promise.race([request, search()]));
}

/**
 * Sends a request once. If the response is lost, `find` searches for the result. Rejects with a refusal at once, with any
 * other error as soon as it is certain that nothing was saved, and otherwise with `UnconfirmedError`.
 */
export async function sendOnce<Result>(
	send: () => Promise<Result>,
	find: FindResult<Result>,
): Promise<Result> {
	if (!isDeviceOnline()) throw notSentError();
	const sentAt = Date.now();
	try {
		return await waitForResult(send(), find);
	} catch (error) {
		if (isRefusal(error) || outcomeOf(error) === "unsent") throw error;
		const failure = (error ?? {}) as { sentAt?: number };
		const search = {
			sentAt: failure.sentAt ?? sentAt,
			isAnswered: hasServiceResponded(error),
		};
		const searchResult = await searchForResult(search, find);
		if (searchResult.type === "unclear") throw new UnconfirmedError();
		if (searchResult.type !== "absent") return searchResult.found;
		// `submitChange` can't tell whether the change was saved. The search can.
		if (saveOutcomeOf(error) === "changeUnconfirmed")
			throw { ...(error as FormSubmitError), networkErrors: "Not saved" };
		throw error;
	}
}
