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

/** Those of the service have no id: their label tells them apart. */
const withId = ({
	id,
	label,
	...source
}: {
	id: string | null;
	label: string;
	isCustom: boolean;
}): LeadSource => ({
	...source,
	label,
	id: id || label,
});

/** What can be chosen, asked anew each time: somebody in the office may just have added one. */
export function useLeadSourcesQuery() {
	const { data, error, networkStatus, refetch } = useQuery(LEAD_SOURCES_QUERY, {
		fetchPolicy: "no-cache",
	});
	const nodes = data?.leadSources.nodes;
	return {
		leadSources: useMemo(() => (nodes ?? []).map(withId), [nodes]),
		loading: networkStatus === NetworkStatus.loading,
		refetching: networkStatus === NetworkStatus.refetch,
		refetchLeadSources: refetch,
		error: Boolean(error),
	};
}
