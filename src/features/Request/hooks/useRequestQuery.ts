import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { ASSESSMENT_QUERY, REQUEST_QUERY } from "./documents";
import type { RequestQuery } from "./documents.generated";
import { useRequestPermissions } from "./useRequestPermissions";

export type RequestRecord = NonNullable<RequestQuery["request"]>;

/** Asks only for what the person may see; every operation that spreads `RequestView` needs it. */
export function useIncluded() {
	const { notesPermissions, viewJobs, viewPricing, viewQuotes } = useRequestPermissions();
	return {
		canViewRequestNotes: notesPermissions.readNotes,
		canViewJobs: viewJobs,
		canViewPricing: viewPricing,
		canViewQuotes: viewQuotes,
	};
}

export function useRequestQuery(
	requestId = "",
	fetchPolicy: WatchQueryFetchPolicy = "cache-first",
) {
	const included = useIncluded();
	const { data, error, loading, refetch } = useQuery(REQUEST_QUERY, {
		variables: { requestId, ...included },
		fetchPolicy,
		skip: !requestId,
	});
	return { data, error, loading, refetch };
}

/** Which request an assessment belongs to. That never changes, and the schedule has it already. */
export function useAssessmentRequest(assessmentId: string | undefined) {
	const { data, error, loading, refetch } = useQuery(ASSESSMENT_QUERY, {
		variables: { assessmentId: assessmentId ?? "" },
		skip: !assessmentId,
	});
	return { data, error, loading, refetch };
}
