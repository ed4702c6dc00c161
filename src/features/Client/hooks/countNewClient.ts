import type { ApolloCache } from "@apollo/client";
import { CLIENTS_COUNT_QUERY } from "./clientDocuments";

/** Adds one to the cached number of clients. */
export const countNewClient = (cache: ApolloCache) =>
	cache.updateQuery({ query: CLIENTS_COUNT_QUERY }, (cached) => {
		if (!cached) return cached;
		return { clients: { ...cached.clients, totalCount: cached.clients.totalCount + 1 } };
	});
