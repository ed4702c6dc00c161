import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useApolloClient, useLazyQuery, useQuery } from "@apollo/client/react";
import { CLIENT_QUERY, CLIENT_WORK_QUERY } from "./clientQuery";
import { useClientAuthorizations } from "./useClientAuthorizations";

/** One client, with the parts that the user may see. */
export function useClientQuery(clientId = "", fetchPolicy: WatchQueryFetchPolicy = "cache-first") {
	const rights = useClientAuthorizations();
	const { data, error, loading, refetch } = useQuery(CLIENT_QUERY, {
		variables: { clientId, queryWorkObjects: false, ...rights },
		fetchPolicy,
		skip: !clientId,
	});
	return { data, error, loading, refetch };
}

/** The client's work, which may be hundreds of jobs and invoices. */
export function useClientWorkQuery(clientId = "") {
	const { canViewRequests, canViewQuotes, canViewJobs, canViewInvoices, canViewPricing } =
		useClientAuthorizations();
	return useQuery(CLIENT_WORK_QUERY, {
		variables: {
			clientId,
			canViewRequests,
			canViewQuotes,
			canViewJobs,
			canViewInvoices,
			canViewPricing,
		},
		fetchPolicy: "cache-and-network",
		skip: !clientId,
	});
}

/** Like `useClientQuery`, for a client who is chosen later. */
export function useClientLazyQuery(fetchPolicy: WatchQueryFetchPolicy = "cache-and-network") {
	const apollo = useApolloClient();
	const rights = useClientAuthorizations();
	const [runQuery, { data, error, loading }] = useLazyQuery(CLIENT_QUERY, { fetchPolicy });
	const variablesFor = (clientId: string) => ({ clientId, queryWorkObjects: false, ...rights });
	return {
		data,
		error,
		loading,
		/** The result arrives in `data`. A second call aborts the first one, which isn't an error. */
		fetchClient: (clientId: string) => {
			runQuery({ variables: variablesFor(clientId) }).catch(() => undefined);
		},
		/** Fetches a client once, from the cache if possible. Rejects if the query fails. */
		awaitableFetchClient: async (
			clientId: string,
			fetchPolicy: "cache-first" | "network-only" = "cache-first",
		) => {
			const { data } = await apollo.query({
				query: CLIENT_QUERY,
				variables: variablesFor(clientId),
				fetchPolicy,
			});
			return data?.client ?? undefined;
		},
	};
}
