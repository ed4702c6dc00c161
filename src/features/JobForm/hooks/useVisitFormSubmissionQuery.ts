import type { ApolloCache } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { VISIT_FORM_SUBMISSION, VisitJobFormsFragment } from "@/graphql/documents";
import type { VisitJobFormsFragment as VisitJobForms } from "@/graphql/documents/visits.generated";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { SavedSubmission } from "@/providers/FormSubmissionQueue";

interface FormOfVisit {
	formId: string;
	visitId: string;
}

/** What the service returns for a form that was never saved. */
const buildEmptySubmission = (form: VisitJobForms["jobForms"]["nodes"][number]) => ({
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
function readFormSubmissionFromCache(
	cache: ApolloCache,
	{ formId, visitId }: FormOfVisit,
): SavedSubmission | undefined {
	const visit = cache.readFragment<VisitJobForms>({
		id: cache.identify({ __typename: "Visit", id: visitId }),
		fragment: VisitJobFormsFragment,
		fragmentName: "VisitJobForms",
		variables: { isJobFormPrefetchEnabled: true },
	});
	if (!visit) return undefined;
	const savedSubmission = visit.jobFormSubmissions.nodes.find((node) => node.formId === formId);
	const form = visit.jobForms.nodes.find(({ id }) => id === formId);
	const submission = savedSubmission ?? (form && buildEmptySubmission(form));
	// The fragment's type leaves open whether the questions are included. With the variable above, they are.
	return submission as SavedSubmission | undefined;
}

/** The saved answers to a visit's form. Cached ones show at once. */
export function useVisitFormSubmissionQuery(formOfVisit: FormOfVisit) {
	const { cache } = useApolloClient();
	const isPrefetched = useFlags().flagEnabled(FLAGS.JobFormPrefetch);
	const [prefetchedSubmission] = useState(() =>
		isPrefetched ? readFormSubmissionFromCache(cache, formOfVisit) : undefined,
	);
	const { data, error, loading, refetch } = useQuery(VISIT_FORM_SUBMISSION, {
		variables: formOfVisit,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	useRefetchAfterPause(refetch);
	const submission = data?.visitFormSubmission ?? prefetchedSubmission;
	return { submission, error, loading, refetch };
}
