import { gql } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import type {
	AchLimitsChangeRequestDocument,
	AchLimitsChangeRequestQuery,
	BriskoPaymentsLimitsChangeRequestCreateDocument,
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

export type ChangeRequest = NonNullable<
	NonNullable<AchLimitsChangeRequestQuery["briskoPaymentsSettings"]>["achLimitsChangeRequest"]
>;

const query = ACH_LIMITS_CHANGE_REQUEST_QUERY;

/** The business's request for higher bank payment limits, if there is one. */
export function useAchLimitsChangeRequest() {
	const { data, loading, error } = useQuery(query, { fetchPolicy: "cache-and-network" });
	return {
		achLimitsChangeRequest: data?.briskoPaymentsSettings?.achLimitsChangeRequest ?? undefined,
		loading: loading && !data,
		error,
	};
}

export function useBriskoPaymentsLimitsChangeRequestCreate() {
	const client = useApolloClient();
	const createOnce = useSaveOnce<undefined, ChangeRequest>(
		{
			async save() {
				const answer = await apolloFormSubmitPromise(async () => {
					const { data, error } = await client.mutate({
						mutation: BRISKO_PAYMENTS_LIMIT_CHANGE_REQUEST_CREATE,
						variables: { input: { limitsType: "ACH" } },
					});
					return { data: data && { data: data.briskoPaymentsLimitsChangeRequestCreate }, error };
				});
				const request = answer.data?.briskoPaymentsLimitsChangeRequest;
				if (!request) throw new Error("The service has no request for higher limits");
				return request;
			},
			async findSaved() {
				const { data } = await client.query({ query, fetchPolicy: "network-only" });
				return data?.briskoPaymentsSettings?.achLimitsChangeRequest;
			},
		},
		attemptsOnPhone("limitsChangeRequest"),
	);
	/** Resolves when the request is shown. Rejects unless the service has it. */
	const createAchPaymentsLimitsRequest = async (): Promise<void> => {
		const request = await createOnce(undefined);
		client.cache.writeQuery({
			query,
			data: {
				briskoPaymentsSettings: {
					__typename: "BriskoPaymentsSettings",
					achLimitsChangeRequest: request,
				} as never,
			},
		});
	};
	return { createAchPaymentsLimitsRequest };
}
