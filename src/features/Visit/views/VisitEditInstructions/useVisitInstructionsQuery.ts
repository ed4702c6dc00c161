import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { VisitInstructionsDocument } from "./useVisitInstructionsQuery.generated";

export const VISIT_INSTRUCTIONS_QUERY: VisitInstructionsDocument = gql`
	query VisitInstructions($visitId: EncodedId!) {
		visit(id: $visitId) {
			id
			instructions
			job {
				id
				jobType
			}
		}
	}
`;

export function useVisitInstructionsQuery(visitId: string) {
	const { data, error, loading, refetch } = useQuery(VISIT_INSTRUCTIONS_QUERY, {
		variables: { visitId },
	});
	return { data, error, loading, refetch };
}
