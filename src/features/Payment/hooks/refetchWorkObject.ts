import type { ApolloClient } from "@apollo/client";

/** Fetches again what screens show of an invoice or a quote. */
export function refetchWorkObject(client: ApolloClient, workObjectId: string): void {
	for (const query of client.getObservableQueries("active"))
		if (Object.values(query.variables ?? {}).includes(workObjectId))
			// What fails is told by the query itself.
			query.refetch().catch(() => undefined);
}
