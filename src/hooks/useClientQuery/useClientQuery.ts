import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useApolloClient, useLazyQuery, useQuery } from "@apollo/client/react";
import { CLIENT_QUERY, CLIENT_WORK_QUERY } from "./clientQuery";
import { useClientAuthorizations } from "./useClientAuthorizations";

/** One client, with what the person may see of him. */
export function useClientQuery(clientId = "", fetchPolicy: WatchQueryFetchPolicy = "cache-first") {
	const rights = useClientAuthorizations();
	const { data, error, loading, refetch } = useQuery(CLIENT_QUERY, {
		variables: { clientId, queryWorkObjects: false, ...rights },
		fetchPolicy,
		skip: !clientId,
	});
	return { data, error, loading, refetch };
}

/** His work, which may be hundreds of jobs and invoices. */
export function useClientWorkQuery(clientId = "") {
	const {
		canViewClientNotes: _,
		canViewSourceAttribution: __,
		...rights
	} = useClientAuthorizations();
	return useQuery(CLIENT_WORK_QUERY, {
		variables: { clientId, ...rights },
		fetchPolicy: "cache-and-network",
		skip: !clientId,
	});
}

/** The same for a client who is chosen later. */
export function useClientLazyQuery(fetchPolicy: WatchQueryFetchPolicy = "cache-and-network") {
	const apollo = useApolloClient();
	const rights = useClientAuthorizations();
	const [run, { data, error, loading }] = useLazyQuery(CLIENT_QUERY, { fetchPolicy });
	const variables = (clientId: string) => ({ clientId, queryWorkObjects: false, ...rights });
	return {
		data,
		error,
		loading,
		/** The answer arrives in `data`; a second call ends the first, which is nothing to report. */
		fetchClient: (clientId: string) => {
			run({ variables: variables(clientId) }).catch(() => undefined);
		},
		/** Once, from the phone if it has him. Throws what the query fails with. */
		awaitableFetchClient: async (
			clientId: string,
			fetchPolicy: "cache-first" | "network-only" = "cache-first",
		) => {
			const answer = await apollo.query({
				query: CLIENT_QUERY,
				variables: variables(clientId),
				fetchPolicy,
			});
			return answer.data?.client ?? undefined;
		},
	};
}
