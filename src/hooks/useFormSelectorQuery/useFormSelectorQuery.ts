import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import {
	JOB_CREATE_JOB_FORM_SELECT_QUERY,
	JOB_EDIT_JOB_FORM_SELECT_QUERY,
} from "@/graphql/documents";
import type {
	JobCreateJobFormSelectQuery,
	JobEditJobFormSelectQuery,
} from "@/graphql/documents/forms.generated";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useAuthorize } from "@/providers/Authorization";

interface FormSelectorOptions {
	/** A job; without it, the forms that new work can have. */
	workObjectId?: string;
	fetchPolicy?: WatchQueryFetchPolicy;
}

type Answer = JobCreateJobFormSelectQuery | JobEditJobFormSelectQuery;

const listsOf = (answer: Answer | undefined) => ({
	/** To choose from. */
	forms: answer?.account.jobFormsSettings?.forms?.nodes,
	/** Those that the job has. */
	formsOfJob: answer && "job" in answer ? answer.job?.forms.nodes : undefined,
});

/** The forms that the business offers for its work, and those that the job has. */
export function useFormSelectorQuery({
	workObjectId,
	fetchPolicy = "cache-and-network",
}: FormSelectorOptions) {
	const canViewJobForms = useAuthorize().can("viewJobForms");
	const ofJob = useQuery(JOB_EDIT_JOB_FORM_SELECT_QUERY, {
		variables: { jobId: workObjectId ?? "", canViewJobForms },
		fetchPolicy,
		skip: !workObjectId,
	});
	const ofNewJob = useQuery(JOB_CREATE_JOB_FORM_SELECT_QUERY, {
		variables: { canViewJobForms },
		fetchPolicy,
		skip: Boolean(workObjectId),
	});
	const query = workObjectId ? ofJob : ofNewJob;
	const { data, error, loading } = query;
	return {
		data,
		...listsOf(data),
		error,
		loading,
		/** Rejects as a form's save does. */
		refetch: async () =>
			listsOf(await apolloFormSubmitPromise<Answer>(async () => query.refetch())),
	};
}
