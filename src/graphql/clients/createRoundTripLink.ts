import { ApolloLink } from "@apollo/client";

/** Notes when an operation left, so that the report of a failure can say how long it took. */
export const createRoundTripLink = () =>
	new ApolloLink((operation, forward) => {
		operation.setContext({ start: Date.now() });
		return forward(operation);
	});
