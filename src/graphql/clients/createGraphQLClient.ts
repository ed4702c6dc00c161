import { ApolloClient, ApolloLink } from "@apollo/client";
import { BASE_URI, GRAPHQL_ENDPOINT } from "@/utils/service";
import { createInMemoryCache } from "../cache";
import {
	createAmplitudeLink,
	createAuthLink,
	createErrorLink,
	createHttpLink,
	createSardineLink,
	createTovelLink,
	splitLinks,
} from "../links";
import { createBatchHttpLink } from "./createBatchHttpLink";
import { createRoundTripLink } from "./createRoundTripLink";

export function createGraphQLClient() {
	return new ApolloClient({
		cache: createInMemoryCache(),
		// An operation goes down this list, and its outcome comes back up.
		link: ApolloLink.from([
			createAuthLink(),
			createAmplitudeLink(),
			createErrorLink(),
			createRoundTripLink(),
			createSardineLink(),
			createTovelLink(),
			splitLinks(
				createHttpLink(BASE_URI),
				ApolloLink.empty(),
				createBatchHttpLink(`${BASE_URI}/${GRAPHQL_ENDPOINT}`),
			),
		]),
		defaultOptions: {
			watchQuery: { notifyOnNetworkStatusChange: true, refetchWritePolicy: "merge" },
		},
	});
}
