import { useApolloClient } from "@apollo/client/react";
import { fetchNewest, submitChange } from "@/graphql/submit";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { REQUEST_EDIT_JOB_FORMS } from "./assessmentDocuments";
import { REQUEST_QUERY } from "./documents";
import { useRequestIncludeFlags } from "./useRequestQuery";

type Forms = readonly { id: string }[];

/**
 * Changes which forms a request's assessment has, from `formsBefore` to `forms`. Rejects with a `FormSubmitError`. The
 * list is sent as a whole, so the current one is fetched first, to keep what others have changed.
 */
export function useSaveAssessmentForms() {
	const apollo = useApolloClient();
	const includeFlags = useRequestIncludeFlags();

	async function fetchRequest(requestId: string) {
		const { data } = await apollo.query({
			query: REQUEST_QUERY,
			variables: { requestId, ...includeFlags },
			fetchPolicy: "network-only",
		});
		return data?.request;
	}

	return async (requestId: string, forms: Forms, formsBefore: Forms = []) => {
		const { assessment } = await fetchNewest(() => fetchRequest(requestId));
		const currentIds = idsOf(assessment?.jobForms?.nodes ?? []);
		const formIds = mergeListChanges(currentIds, idsOf(formsBefore), idsOf(forms));
		return submitChange(
			requestId,
			(options) => apollo.mutate({ mutation: REQUEST_EDIT_JOB_FORMS, ...options }),
			{ requestId, input: { formIds } },
		);
	};
}
