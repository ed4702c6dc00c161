import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	AchLimitsChangeRequestDocument,
	AchLimitsChangeRequestQuery,
} from "./useAchLimitsChangeRequest.generated";

export const ACH_LIMITS_CHANGE_REQUEST_QUERY: AchLimitsChangeRequestDocument = gql`
	query AchLimitsChangeRequest {
		briskoPaymentsSettings {
			achLimitsChangeRequest {
				id
				limitsType
				status
				requestedAt
			}
		}
	}
`;

export type ChangeRequest = NonNullable<
	NonNullable<AchLimitsChangeRequestQuery["briskoPaymentsSettings"]>["achLimitsChangeRequest"]
>;

/** The business's request for higher bank payment limits, if there is one. */
export function useAchLimitsChangeRequest() {
	const { data, loading, error } = useQuery(ACH_LIMITS_CHANGE_REQUEST_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	return {
		achLimitsChangeRequest: data?.briskoPaymentsSettings?.achLimitsChangeRequest ?? undefined,
		loading: loading && !data,
		error,
	};
}
