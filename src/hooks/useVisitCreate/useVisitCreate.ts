import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { VisitCreateDocument, VisitCreateMutationVariables } from "./useVisitCreate.generated";

export const VISIT_CREATE: VisitCreateDocument = gql`
		mutation VisitCreate($jobId: EncodedId!, $input: VisitCreateInput!) {
			data: visitCreate(jobId: $jobId, input: $input) {
				createdVisits {
					id
				}
				userErrors {
					path
					message
				}
			}
		}
	`;

export type NewVisit = VisitCreateMutationVariables["input"]["visits"][number];

/** Adds visits to a job, all or none. Rejects with a `FormSubmitError`. */
export function useVisitCreate() {
	const [create, { loading }] = useMutation(VISIT_CREATE);
	const handleCreate = useCallback(
		(jobId: string, visits: NewVisit[]) =>
			apolloFormSubmitPromise(() => create({ variables: { jobId, input: { visits } } })),
		[create],
	);
	return { handleCreate, loading };
}
