import { apolloFormSubmitPromise } from "@/graphql/submit";
import { isNetworkFailure } from "@/utils/network";

/** Nobody knows whether the message went out. */
export class UnansweredMessage extends Error {}

type Send<Data> = Parameters<typeof apolloFormSubmitPromise<Data>>[0];

/** Sends as a form saves, but a message without an answer isn't offered to be sent again. */
export async function submitMessage<Data>(send: Send<Data>): Promise<Data> {
	let failure: unknown;
	try {
		return await apolloFormSubmitPromise<Data>(() =>
			send().catch((error) => {
				failure = error;
				throw error;
			}),
		);
	} catch (error) {
		throw isNetworkFailure(failure) ? new UnansweredMessage() : error;
	}
}
