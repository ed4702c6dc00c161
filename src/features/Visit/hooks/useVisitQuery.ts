import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFreshAnswer } from "@/hooks/useFreshAnswer";
import { useVisitQueryPermissions } from "@/hooks/useVisitQueryPermissions";
import { VISIT_QUERY } from "./documents";
import type { VisitQuery } from "./documents.generated";

export type Visit = NonNullable<VisitQuery["visit"]>;

/**
 * Shows at once what the phone knows, and asks the service as the screen opens. It has no `nextFetchPolicy`:
 * with "cache-first" a press would change nothing on screen until the service has answered.
 */
export function useVisitQuery(visitId: string) {
	const variables = { visitId, ...useVisitQueryPermissions() };
	const { data, error, loading, refetch } = useQuery(VISIT_QUERY, {
		variables,
		fetchPolicy: "cache-and-network",
		skip: !visitId,
	});
	return { data, error, loading, refetch };
}

/** Fetches the visit anew, for every screen that shows it. */
export function useFreshVisit(visitId: string): () => Promise<Visit | null | undefined> {
	const fetch = useFreshAnswer(VISIT_QUERY, { visitId, ...useVisitQueryPermissions() });
	return useCallback(async () => (await fetch())?.visit, [fetch]);
}
