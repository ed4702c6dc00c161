import { NetworkStatus } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { LEAD_SOURCES_QUERY } from "./documents";

export interface LeadSource {
	id: string;
	isCustom: boolean;
	label: string;
	__typename?: string;
}

/** Standard sources have no id: their label identifies them. */
const withId = (source: Omit<LeadSource, "id"> & { id: string | null }): LeadSource => ({
	...source,
	id: source.id || source.label,
});

/** The available sources, refetched each time: others may have added one. */
export function useLeadSourcesQuery() {
	const { data, error, networkStatus, refetch } = useQuery(LEAD_SOURCES_QUERY, {
		fetchPolicy: "no-cache",
	});
	const nodes = data?.leadSources.nodes;
	const leadSources = useMemo(() => (nodes ?? []).map(withId), [nodes]);
	return {
		leadSources,
		loading: networkStatus === NetworkStatus.loading,
		refetching: networkStatus === NetworkStatus.refetch,
		refetchLeadSources: refetch,
		error: Boolean(error),
	};
}
