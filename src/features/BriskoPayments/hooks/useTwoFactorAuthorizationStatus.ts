import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { recordError } from "@/utils/logging";
import type { TwoFactorAuthorizationStatusDocument } from "./useTwoFactorAuthorizationStatus.generated";

export const TWO_FACTOR_AUTHORIZATION_STATUS_QUERY: TwoFactorAuthorizationStatusDocument = gql`
	query TwoFactorAuthorizationStatus {
		user {
			id
			twoFactorAuthorized
		}
	}
`;

export function useTwoFactorAuthorizationStatus() {
	const client = useApolloClient();
	/** Whether the user has recently passed two-factor authentication; undefined if the service doesn't say. */
	const getTwoFactorAuthorized = useCallback(async (): Promise<boolean | undefined> => {
		try {
			const { data } = await client.query({
				query: TWO_FACTOR_AUTHORIZATION_STATUS_QUERY,
				fetchPolicy: "network-only",
				context: { mayRetry: true },
			});
			return data?.user?.twoFactorAuthorized ?? undefined;
		} catch (error) {
			recordError(`Error fetching two factor authorization status: ${error}`);
			return undefined;
		}
	}, [client]);
	return { getTwoFactorAuthorized };
}
