import { useQuery } from "@apollo/client/react";
import { REQUEST_SETTINGS_QUERY } from "@/graphql/documents/newWork";

export function useRequestSettings() {
	const { data, error, loading, refetch } = useQuery(REQUEST_SETTINGS_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	return { data, error, loading, refetch };
}
