import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useLatest } from "@/utils/useLatest";

/**
 * Refetches a record for every screen that shows it. Also for use right before a save that builds on others' changes,
 * and after the caller has unmounted.
 */
export function useFetchNewest<Data, Variables extends OperationVariables>(
	query: TypedDocumentNode<Data, Variables>,
	variables: Variables,
): () => Promise<Data | undefined> {
	const client = useApolloClient();
	const variablesRef = useLatest(variables);
	return useCallback(async () => {
		const { data } = await client.query<Data, OperationVariables>({
			query: query as TypedDocumentNode<Data, OperationVariables>,
			variables: variablesRef.current,
			fetchPolicy: "network-only",
		});
		return data as Data | undefined;
	}, [client, query]);
}
