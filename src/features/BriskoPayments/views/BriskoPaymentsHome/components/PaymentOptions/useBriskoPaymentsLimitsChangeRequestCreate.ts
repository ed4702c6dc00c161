import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { ACH_LIMITS_CHANGE_REQUEST_QUERY, type ChangeRequest } from "./useAchLimitsChangeRequest";
import type { BriskoPaymentsLimitsChangeRequestCreateDocument } from "./useBriskoPaymentsLimitsChangeRequestCreate.generated";

export const BRISKO_PAYMENTS_LIMIT_CHANGE_REQUEST_CREATE: BriskoPaymentsLimitsChangeRequestCreateDocument = gql`
	mutation briskoPaymentsLimitsChangeRequestCreate(
		$input: BriskoPaymentsLimitsChangeRequestCreateInput!
	) {
		briskoPaymentsLimitsChangeRequestCreate(input: $input) {
			briskoPaymentsLimitsChangeRequest {
				limitsType
				status
				requestedAt
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/** Requests higher limits for bank payments once, even if responses get lost. */
export function useBriskoPaymentsLimitsChangeRequestCreate() {
	const client = useApolloClient();
	const createOnce = useSaveOnce<undefined, ChangeRequest>(
		{
			async save() {
				const response = await apolloFormSubmitPromise(async () => {
					const { data, error } = await client.mutate({
						mutation: BRISKO_PAYMENTS_LIMIT_CHANGE_REQUEST_CREATE,
						variables: { input: { limitsType: "ACH" } },
					});
					return { data: data && { data: data.briskoPaymentsLimitsChangeRequestCreate }, error };
				});
				const changeRequest = response.data?.briskoPaymentsLimitsChangeRequest;
				if (!changeRequest) throw new Error("The service has no request for higher limits");
				return changeRequest;
			},
			async findSaved() {
				const { data } = await client.query({
					query: ACH_LIMITS_CHANGE_REQUEST_QUERY,
					fetchPolicy: "network-only",
				});
				return data?.briskoPaymentsSettings?.achLimitsChangeRequest;
			},
		},
		attemptsOnPhone("limitsChangeRequest"),
	);
	/** Resolves when the request is shown. Rejects unless the service has it. */
	const createAchPaymentsLimitsRequest = async (): Promise<void> => {
		const changeRequest = await createOnce(undefined);
		const briskoPaymentsSettings = {
			__typename: "BriskoPaymentsSettings",
			achLimitsChangeRequest: changeRequest,
		};
		client.cache.writeQuery({
			query: ACH_LIMITS_CHANGE_REQUEST_QUERY,
			data: { briskoPaymentsSettings },
		});
	};
	return { createAchPaymentsLimitsRequest };
}
