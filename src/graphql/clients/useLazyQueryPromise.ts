import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";

type Options = Pick<ApolloClient.QueryOptions, "fetchPolicy">;

/** Runs a query once at each call. Calls that overlap don't end each other. */
export function useLazyQueryPromise<Data, Variables extends OperationVariables>(
	query: TypedDocumentNode<Data, Variables>,
) {
	const client = useApolloClient();
	return useCallback(
		(variables?: Variables, options: Options = {}) =>
			client.query<Data>({ query, variables, ...options } as never),
		[client, query],
	);
}
