import type { ApolloClient } from "@apollo/client";

/** Refetches every active query about an invoice or a quote. */
export function refetchWorkObject(client: ApolloClient, workObjectId: string): void {
	for (const query of client.getObservableQueries("active")) {
		const isAboutWorkObject = Object.values(query.variables ?? {}).includes(workObjectId);
		// Each query reports its own errors.
		if (isAboutWorkObject) query.refetch().catch(() => undefined);
	}
}
