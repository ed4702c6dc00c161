import { ApolloLink } from "@apollo/client";
import { BaseHttpLink } from "@apollo/client/link/http";
import { timeout } from "rxjs";
import { GRAPHQL_DEFAULT_HEADERS, GRAPHQL_ENDPOINT } from "@/utils/service";

const TIME_LIMIT = 60_000;

/**
 * Ends a request that takes too long as a network failure, and its connection with it. Phones have
 * no limit of their own: a connection that dies silently would hold its request for good.
 */
export const withTimeLimit = (transport: ApolloLink, milliseconds = TIME_LIMIT) =>
	new ApolloLink((operation, forward) => forward(operation).pipe(timeout(milliseconds))).concat(
		transport,
	);

/** What every HTTP transport of the service has in common; header names travel as they are written. */
export const transportOptions = { headers: GRAPHQL_DEFAULT_HEADERS, preserveHeaderCase: true };

/** One request for each operation. */
export const createHttpLink = (baseUri: string) =>
	withTimeLimit(new BaseHttpLink({ ...transportOptions, uri: `${baseUri}/${GRAPHQL_ENDPOINT}` }));
