import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { JOB_QUERY } from "./documents";
import type { JobQuery } from "./documents.generated";
import { useJobPermissions } from "./useJobPermissions";

export type Job = NonNullable<JobQuery["job"]>;

/** Requests only what the user may see. */
export function useJobQueryVariables(jobId: string) {
	const permissions = useJobPermissions();
	return {
		jobId,
		canViewJobForms: permissions.canViewJobForms,
		canViewJobNotes: permissions.canViewNotes,
		canViewJobRequest: permissions.canViewRequests,
		canViewJobQuote: permissions.canViewQuotes,
		canViewJobInvoice: permissions.canViewInvoices,
		canViewPricing: permissions.canViewPricing,
		canViewVisits: permissions.canViewVisits,
		canViewJobPaymentRecords: permissions.canViewInvoices && permissions.canViewPricing,
	};
}

/** The job's screen fetches it again. The forms that edit it read the cache ("cache-only"). */
export function useJobQuery(
	jobId: string,
	fetchPolicy: WatchQueryFetchPolicy = "cache-and-network",
	skip = false,
) {
	const variables = useJobQueryVariables(jobId);
	const { data, error, loading, refetch } = useQuery(JOB_QUERY, {
		variables,
		fetchPolicy,
		skip,
	});
	return { data, error, loading, refetch };
}
