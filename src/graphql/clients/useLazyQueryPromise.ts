import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback, useState } from "react";

type Options = Pick<ApolloClient.QueryOptions, "fetchPolicy">;

/**
 * Runs a query once at each call. Calls that overlap don't end each other. Its document is parsed at the first
 * call: what asks stands around the whole app, and the first screen would wait for it.
 */
export function useLazyQueryPromise<Data, Variables extends OperationVariables>(
	read: () => TypedDocumentNode<Data, Variables>,
) {
	const client = useApolloClient();
	const [query] = useState(() => read);
	return useCallback(
		(variables?: Variables, options: Options = {}) =>
			client.query<Data>({
				query: query(),
				variables,
				context: { asksOnce: false },
				...options,
			} as never),
		[client, query],
	);
}
