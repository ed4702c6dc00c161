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

type Result = JobCreateJobFormSelectQuery | JobEditJobFormSelectQuery;

const listsOf = (result: Result | undefined) => ({
	/** The forms to choose from. */
	forms: result?.account.jobFormsSettings?.forms?.nodes,
	/** The job's own forms. */
	formsOfJob: result && "job" in result ? result.job?.forms.nodes : undefined,
});

/** The forms that the business offers for its work, and those of the job. */
export function useFormSelectorQuery({
	workObjectId,
	fetchPolicy = "cache-and-network",
}: FormSelectorOptions) {
	const { can } = useAuthorize();
	const canViewJobForms = can("viewJobForms");
	const jobQuery = useQuery(JOB_EDIT_JOB_FORM_SELECT_QUERY, {
		variables: { jobId: workObjectId ?? "", canViewJobForms },
		fetchPolicy,
		skip: !workObjectId,
	});
	const newJobQuery = useQuery(JOB_CREATE_JOB_FORM_SELECT_QUERY, {
		variables: { canViewJobForms },
		fetchPolicy,
		skip: Boolean(workObjectId),
	});
	const query = workObjectId ? jobQuery : newJobQuery;
	const { data, error, loading } = query;
	return {
		data,
		...listsOf(data),
		error,
		loading,
		/** Rejects with a `FormSubmitError`. */
		refetch: async () => {
			const result = await apolloFormSubmitPromise<Result>(async () => query.refetch());
			return listsOf(result);
		},
	};
}
