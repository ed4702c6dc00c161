import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback, useState } from "react";

type Options = Pick<ApolloClient.QueryOptions, "fetchPolicy">;

/**
 * Returns a function that runs a query. Overlapping calls don't cancel each other. `getDocument` returns the document, and
 * isn't called before the first query: the hook is used in providers around the whole app, and parsing the document
 * would delay the first screen.
 */
export function useLazyQueryPromise<Data, Variables extends OperationVariables>(
	getDocument: () => TypedDocumentNode<Data, Variables>,
) {
	const client = useApolloClient();
	const [getFirstDocument] = useState(() => getDocument);
	return useCallback(
		(variables?: Variables, options: Options = {}) =>
			client.query<Data>({
				query: getFirstDocument(),
				variables,
				context: { mayRetry: true },
				...options,
			} as never),
		[client, getFirstDocument],
	);
}
