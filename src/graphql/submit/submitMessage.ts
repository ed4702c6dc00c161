import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSent } from "./notSent";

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
	if (!isDeviceOnline()) throw notSent();
	return apolloFormSubmitPromise<Data>(send).catch((error) => {
		throw mayBeDone(error) ? new UnansweredMessage("", { cause: error }) : error;
	});
}
