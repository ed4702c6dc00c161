import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Asks the service anew, for every screen that shows the record: also right before a save that is built upon
 * what others have changed meanwhile, and after the screen that asks has closed.
 */
export function useFreshAnswer<Data, Variables extends OperationVariables>(
	query: TypedDocumentNode<Data, Variables>,
	variables: Variables,
): () => Promise<Data | undefined> {
	const client = useApolloClient();
	const latest = useLatest(variables);
	return useCallback(async () => {
		const { data } = await client.query<Data, OperationVariables>({
			query: query as TypedDocumentNode<Data, OperationVariables>,
			variables: latest.current,
			fetchPolicy: "network-only",
			// An answer to an earlier question may be older than what has just been done.
			context: { queryDeduplication: false },
		});
		return data as Data | undefined;
	}, [client, query]);
}
