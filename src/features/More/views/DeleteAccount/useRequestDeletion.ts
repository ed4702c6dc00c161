import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { ACCOUNT_DELETION_REQUEST_QUERY } from "@/components/DeleteAccountBanner";
import { sendOnce } from "@/graphql/submit";
import type { AccountDeletionRequestCreateDocument } from "./useRequestDeletion.generated";

export const ACCOUNT_DELETION_REQUEST_CREATE_MUTATION: AccountDeletionRequestCreateDocument = gql`
	mutation accountDeletionRequestCreate {
		accountDeletionRequestCreate {
			accountDeletionRequest {
				canCreateRequest
				requestedAt
			}
			errors {
				message
				path
			}
		}
	}
`;

/** Requests to close the account. Resolves with whether the request was accepted. */
export function useRequestDeletion() {
	const client = useApolloClient();

	const sendRequest = async (): Promise<boolean> => {
		const { data } = await client.mutate({
			mutation: ACCOUNT_DELETION_REQUEST_CREATE_MUTATION,
			// The banners on the main screens read this from the cache.
			update(cache, { data: result }) {
				const { accountDeletionRequest } = result?.accountDeletionRequestCreate ?? {};
				if (accountDeletionRequest)
					cache.writeQuery({
						query: ACCOUNT_DELETION_REQUEST_QUERY,
						data: { accountDeletionRequest },
					});
			},
		});
		const { accountDeletionRequest, errors } = data?.accountDeletionRequestCreate ?? {};
		return Boolean(accountDeletionRequest && errors?.length === 0);
	};

	/** Whether a request without a response was accepted. */
	const fetchIsRequested = async (): Promise<boolean> => {
		const { data } = await client.query({
			query: ACCOUNT_DELETION_REQUEST_QUERY,
			fetchPolicy: "network-only",
		});
		return Boolean(data?.accountDeletionRequest?.requestedAt);
	};

	return (): Promise<boolean> => sendOnce(sendRequest, fetchIsRequested);
}
