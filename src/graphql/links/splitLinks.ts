import { ApolloLink } from "@apollo/client";
import { isSubscriptionOperation } from "@apollo/client/utilities";

/** Subscriptions go to the socket; the rest is batched only where the caller asks for it. */
export const splitLinks = (http: ApolloLink, socket: ApolloLink, batchHttp: ApolloLink) =>
	ApolloLink.split(
		({ query }) => isSubscriptionOperation(query),
		socket,
		ApolloLink.split((operation) => operation.getContext().batchQuery === true, batchHttp, http),
	);
