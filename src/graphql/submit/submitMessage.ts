import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

/** Nobody knows whether the message went out. */
export class UnansweredMessage extends Error {}

/**
 * Whether something may have been done that can't be looked for, or taken back: the service may also stumble after
 * the work.
 */
export const mayBeDone = (failure: unknown): boolean =>
	["unclear", "failed"].includes(outcomeOf(failure));

type Send<Data> = Parameters<typeof apolloFormSubmitPromise<Data>>[0];

/** Sends as a form saves, but a message that may have gone out isn't offered to be sent again. */
export async function submitMessage<Data>(send: Send<Data>): Promise<Data> {
	if (!isDeviceOnline()) {
		// Nothing leaves, and the form asks by itself whether to try again.
		const offline: FormSubmitError = {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: "Network request failed",
		};
		throw offline;
	}
	return apolloFormSubmitPromise<Data>(send).catch((error) => {
		throw mayBeDone(error) ? new UnansweredMessage("", { cause: error }) : error;
	});
}
