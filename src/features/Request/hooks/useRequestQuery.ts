import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { ASSESSMENT_QUERY, REQUEST_QUERY } from "./documents";
import type { RequestQuery } from "./documents.generated";

export type RequestRecord = NonNullable<RequestQuery["request"]>;

/** Selects only what the user may see; every operation that spreads `RequestView` needs it. */
export const getRequestIncludeFlags = (can: (right: RuleName) => boolean) => ({
	canViewRequestNotes: can("viewRequestNotes"),
	canViewJobs: can("viewJobs"),
	canViewPricing: can("viewPricing"),
	canViewQuotes: can("viewQuotes"),
});
export const useRequestIncludeFlags = () => getRequestIncludeFlags(useAuthorize().can);

export function useRequestQuery(
	requestId = "",
	fetchPolicy: WatchQueryFetchPolicy = "cache-first",
	/** Fetches all line items, for a quote or a job. */
	isTakenOver = false,
) {
	const includeFlags = useRequestIncludeFlags();
	const { data, error, loading, refetch } = useQuery(REQUEST_QUERY, {
		variables: { requestId, ...includeFlags, isTakenOver },
		fetchPolicy,
		skip: !requestId,
	});
	return { data, error, loading, refetch };
}

/** Refetches the request, for every screen that shows it. */
export function useFreshRequest(
	requestId: string,
	isTakenOver = false,
): () => Promise<RequestRecord | null | undefined> {
	const fetch = useFetchNewest(REQUEST_QUERY, {
		requestId,
		...useRequestIncludeFlags(),
		isTakenOver,
	});
	return useCallback(async () => (await fetch())?.request, [fetch]);
}

/** Finds the id of an assessment's request. */
export function useAssessmentRequest(assessmentId: string | undefined) {
	const { data, error, loading, refetch } = useQuery(ASSESSMENT_QUERY, {
		variables: { assessmentId: assessmentId ?? "" },
		skip: !assessmentId,
	});
	return { data, error, loading, refetch };
}
