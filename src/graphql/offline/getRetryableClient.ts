import { QueueLink } from "./QueueLink";
import { RetryableApolloClient } from "./RetryableApolloClient";

/** Screens and background events share this queue and its client. */
export const sharedQueue = new QueueLink();

let client: RetryableApolloClient | undefined;

export function getRetryableClient(): RetryableApolloClient {
	client ??= new RetryableApolloClient(sharedQueue);
	return client;
}
