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
	/** A job's id. Without it, the forms for new work are returned. */
	workObjectId?: string;
	fetchPolicy?: WatchQueryFetchPolicy;
}

type Answer = JobCreateJobFormSelectQuery | JobEditJobFormSelectQuery;

const listsOf = (answer: Answer | undefined) => ({
	/** The forms to choose from. */
	forms: answer?.account.jobFormsSettings?.forms?.nodes,
	/** The job's own forms. */
	formsOfJob: answer && "job" in answer ? answer.job?.forms.nodes : undefined,
});

/** The forms that the business offers for its work, and those of the job. */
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
		/** Rejects with a `FormSubmitError`. */
		refetch: async () =>
			listsOf(await apolloFormSubmitPromise<Answer>(async () => query.refetch())),
	};
}
