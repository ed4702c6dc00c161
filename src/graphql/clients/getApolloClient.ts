import { ApolloClient, ApolloLink } from "@apollo/client";
import { createInMemoryCache, withLayerPrefix } from "../cache";
import { createWholeListsLink } from "../links";
import { createRetryableSteps } from "../offline/createRetryableSteps";
import { QueueLink } from "../offline/QueueLink";

let client: ApolloClient | undefined;

/** The client for code without screens, such as location timers. It has its own queue, which is always open. */
export function getApolloClient(): ApolloClient {
	client ??= new ApolloClient({
		link: ApolloLink.from([createWholeListsLink(), ...createRetryableSteps(new QueueLink())]),
		cache: withLayerPrefix(createInMemoryCache(), "background "),
		queryDeduplication: false,
	});
	return client;
}
