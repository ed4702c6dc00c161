import type { ApolloCache } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { VISIT_FORM_SUBMISSION, VisitJobFormsFragment } from "@/graphql/documents";
import type { VisitJobFormsFragment as VisitJobForms } from "@/graphql/documents/visits.generated";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { SavedSubmission } from "@/providers/FormSubmissionQueue";

interface Wanted {
	formId: string;
	visitId: string;
}

/** The service's answer for a form that was never saved. */
const blank = (form: VisitJobForms["jobForms"]["nodes"][number]) => ({
	id: "",
	formId: form.id,
	form: { ...form, createdAt: null },
	unansweredRequiredFieldsCount: form.requiredFieldsCount,
	updatedAt: "",
	createdAt: null,
	formAttachmentId: null,
	lastUpdatedBy: null,
	sentBy: null,
	sentOn: null,
});

/** Reads the visit, which may have been prefetched with all of its forms. */
function readFormSubmissionFromCache(cache: ApolloCache, { formId, visitId }: Wanted) {
	const visit = cache.readFragment<VisitJobForms>({
		id: cache.identify({ __typename: "Visit", id: visitId }),
		fragment: VisitJobFormsFragment,
		fragmentName: "VisitJobForms",
		variables: { isJobFormPrefetchEnabled: true },
	});
	const submission = visit?.jobFormSubmissions.nodes.find((one) => one.formId === formId);
	const form = visit?.jobForms.nodes.find(({ id }) => id === formId);
	return (submission ?? (form && blank(form))) as SavedSubmission | undefined;
}

/** The saved answers to a visit's form. Cached ones show at once. */
export function useVisitFormSubmissionQuery(wanted: Wanted) {
	const { cache } = useApolloClient();
	const isFetchedAhead = useFlags().flagEnabled(FLAGS.JobFormPrefetch);
	const [known] = useState(() =>
		isFetchedAhead ? readFormSubmissionFromCache(cache, wanted) : undefined,
	);
	const { data, error, loading, refetch } = useQuery(VISIT_FORM_SUBMISSION, {
		variables: wanted,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	useRefetchAfterPause(refetch);
	return { submission: data?.visitFormSubmission ?? known, error, loading, refetch };
}
