import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSentError } from "./notSentError";

/** It isn't known whether the message was sent. */
export class MessageUnconfirmedError extends Error {}

/**
 * Whether the request may have been carried out despite the failure. The service can also fail after doing
 * the work. For requests whose result can't be looked up or undone, such as messages.
 */
export function mayBeCarriedOut(failure: unknown): boolean {
	const outcome = outcomeOf(failure);
	return outcome === "unclear" || outcome === "failed";
}

type Send<Data> = Parameters<typeof apolloFormSubmitPromise<Data>>[0];

/** Sends a message with a form's error handling. The form offers no retry if the message may have gone out. */
export async function submitMessage<Data>(send: Send<Data>): Promise<Data> {
	if (!isDeviceOnline()) throw notSentError();
	return apolloFormSubmitPromise<Data>(send).catch((error) => {
		throw mayBeCarriedOut(error) ? new MessageUnconfirmedError("", { cause: error }) : error;
	});
}
