import { useMutation } from "@apollo/client/react";
import { VISIT_EDIT } from "./documents";
import type { VisitEditMutationVariables } from "./documents.generated";

/** Changes a visit's title or instructions. It throws what the service has against it. */
export function useVisitEditDetail(visitId: string) {
	const [edit, { loading, error }] = useMutation(VISIT_EDIT);
	const handleSubmit = async (attributes: VisitEditMutationVariables["attributes"]) => {
		const { data } = await edit({ variables: { visitId, attributes } });
		const { visit, userErrors = [] } = data?.data ?? {};
		if (userErrors[0]) throw new Error(userErrors[0].message);
		if (!visit) throw new Error();
	};
	return { handleSubmit, loading, error };
}
