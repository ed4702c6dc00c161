import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { JOB_QUERY } from "./documents";
import type { JobQuery } from "./documents.generated";
import { useJobPermissions } from "./useJobPermissions";

export type Job = NonNullable<JobQuery["job"]>;

/** Asks only for what the person may see. */
export function useJobQueryVariables(jobId: string) {
	const may = useJobPermissions();
	return {
		jobId,
		canViewJobForms: may.canViewJobForms,
		canViewJobNotes: may.canViewNotes,
		canViewJobRequest: may.canViewRequests,
		canViewJobQuote: may.canViewQuotes,
		canViewJobInvoice: may.canViewInvoices,
		canViewPricing: may.canViewPricing,
		canViewVisits: may.canViewVisits,
		canViewJobPaymentRecords: may.canViewInvoices && may.canViewPricing,
	};
}

/** The job's screen fetches it anew, the forms that edit it read what the phone holds ("cache-only"). */
export function useJobQuery(
	jobId: string,
	fetchPolicy: WatchQueryFetchPolicy = "cache-and-network",
	skip = false,
) {
	const { data, error, loading, refetch } = useQuery(JOB_QUERY, {
		variables: useJobQueryVariables(jobId),
		fetchPolicy,
		skip,
	});
	return { data, error, loading, refetch };
}
