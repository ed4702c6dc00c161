import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import { VISIT_EDIT } from "./documents";
import type { VisitEditMutationVariables } from "./documents.generated";

/** Edits a visit's title or instructions. Rejects with a `FormSubmitError`. */
export function useVisitEditDetail(visitId: string) {
	const [editVisit, { loading, error }] = useMutation(VISIT_EDIT);
	const handleSubmit = (attributes: VisitEditMutationVariables["attributes"]) =>
		submitChange(visitId, editVisit, { visitId, attributes });
	return { handleSubmit, loading, error };
}
