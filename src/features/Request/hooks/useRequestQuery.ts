import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { ASSESSMENT_QUERY, REQUEST_QUERY } from "./documents";
import type { RequestQuery } from "./documents.generated";

export type RequestRecord = NonNullable<RequestQuery["request"]>;

/** What the user may see of a request. Every operation that contains the fragment `RequestView` needs these variables. */
export const getRequestIncludeFlags = (can: (rule: RuleName) => boolean) => ({
	canViewRequestNotes: can("viewRequestNotes"),
	canViewJobs: can("viewJobs"),
	canViewPricing: can("viewPricing"),
	canViewQuotes: can("viewQuotes"),
});

export function useRequestIncludeFlags() {
	const { can } = useAuthorize();
	return getRequestIncludeFlags(can);
}

interface RequestOptions {
	/** Also fetches all line items, for a quote or a job that copies them. */
	withAllLineItems?: boolean;
}

export function useRequestQuery(
	requestId = "",
	fetchPolicy: WatchQueryFetchPolicy = "cache-first",
	{ withAllLineItems = false }: RequestOptions = {},
) {
	const includeFlags = useRequestIncludeFlags();
	const { data, error, loading, refetch } = useQuery(REQUEST_QUERY, {
		variables: { requestId, ...includeFlags, isTakenOver: withAllLineItems },
		fetchPolicy,
		skip: !requestId,
	});
	return { data, error, loading, refetch };
}

/** Returns a function that fetches the request again, for all screens that show it. */
export function useFreshRequest(
	requestId: string,
	{ withAllLineItems = false }: RequestOptions = {},
): () => Promise<RequestRecord | null | undefined> {
	const includeFlags = useRequestIncludeFlags();
	const fetchQuery = useFetchNewest(REQUEST_QUERY, {
		requestId,
		...includeFlags,
		isTakenOver: withAllLineItems,
	});
	return useCallback(async () => {
		const data = await fetchQuery();
		return data?.request;
	}, [fetchQuery]);
}

/** Finds the id of an assessment's request. */
export function useAssessmentRequest(assessmentId: string | undefined) {
	const { data, error, loading, refetch } = useQuery(ASSESSMENT_QUERY, {
		variables: { assessmentId: assessmentId ?? "" },
		skip: !assessmentId,
	});
	return { data, error, loading, refetch };
}
