import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { AccountDeletionRequestDocument } from "./useAccountDeletionRequest.generated";

export const ACCOUNT_DELETION_REQUEST_QUERY: AccountDeletionRequestDocument = gql`
	query AccountDeletionRequest {
		accountDeletionRequest {
			canCreateRequest
			requestedAt
		}
	}
`;

/** Whether the owner has asked for the account to be closed. */
export function useAccountDeletionRequest() {
	const { data, loading, error, refetch } = useQuery(ACCOUNT_DELETION_REQUEST_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	return { data, loading, queryError: error, refetch };
}
