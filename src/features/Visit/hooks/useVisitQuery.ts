import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useVisitQueryPermissions } from "@/hooks/useVisitQueryPermissions";
import { VISIT_QUERY } from "./documents";
import type { VisitQuery } from "./documents.generated";

export type Visit = NonNullable<VisitQuery["visit"]>;

/** Shows cached data at once, and refetches when the screen opens. */
export function useVisitQuery(visitId: string) {
	const permissions = useVisitQueryPermissions();
	const { data, error, loading, refetch } = useQuery(VISIT_QUERY, {
		variables: { visitId, ...permissions },
		fetchPolicy: "cache-and-network",
		skip: !visitId,
	});
	return { data, error, loading, refetch };
}

/** Fetches the visit again for all screens that show it. */
export function useFreshVisit(visitId: string): () => Promise<Visit | null | undefined> {
	const permissions = useVisitQueryPermissions();
	const fetchQuery = useFetchNewest(VISIT_QUERY, { visitId, ...permissions });
	return useCallback(async () => {
		const data = await fetchQuery();
		return data?.visit;
	}, [fetchQuery]);
}
