import { QueueLink } from "./QueueLink";
import { RetryableApolloClient } from "./RetryableApolloClient";

/** One queue and one client for the whole process, whether a screen or a background event asks first. */
export const sharedQueue = new QueueLink();

let client: RetryableApolloClient | undefined;

export function getRetryableClient(): RetryableApolloClient {
	client ??= new RetryableApolloClient(sharedQueue);
	return client;
}
