import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import {
	JOB_CREATE_JOB_FORM_SELECT_QUERY,
	JOB_EDIT_JOB_FORM_SELECT_QUERY,
} from "@/graphql/documents";
import { useAuthorize } from "@/providers/Authorization";

interface JobFormSelectOptions {
	/** Without it, the forms that a new job can have. */
	jobId?: string;
	fetchPolicy?: WatchQueryFetchPolicy;
}

/** The forms that the business offers for its jobs, and those that the job has. */
export function useJobFormSelectQuery({
	jobId,
	fetchPolicy = "cache-and-network",
}: JobFormSelectOptions) {
	const canViewJobForms = useAuthorize().can("viewJobForms");
	const ofJob = useQuery(JOB_EDIT_JOB_FORM_SELECT_QUERY, {
		variables: { jobId: jobId ?? "", canViewJobForms },
		fetchPolicy,
		skip: !jobId,
	});
	const ofNewJob = useQuery(JOB_CREATE_JOB_FORM_SELECT_QUERY, {
		variables: { canViewJobForms },
		fetchPolicy,
		skip: Boolean(jobId),
	});
	const { data, error, loading } = jobId ? ofJob : ofNewJob;
	return { data, error, loading };
}
