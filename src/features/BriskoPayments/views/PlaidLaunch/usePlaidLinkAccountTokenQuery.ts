import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { Platform } from "react-native";
import type { PlaidLinkAccountTokenDocument } from "./usePlaidLinkAccountTokenQuery.generated";

export const PLAID_LINK_ACCOUNT_TOKEN_QUERY: PlaidLinkAccountTokenDocument = gql`
	query PlaidLinkAccountToken($platform: PlaidPlatform!) {
		plaidLinkAccountToken(platform: $platform) {
			linkToken
		}
	}
`;

export function usePlaidLinkAccountTokenQuery() {
	const client = useApolloClient();
	/** Gets a token for one bank login. Rejects if there is none. */
	const getPlaidLinkToken = useCallback(async (): Promise<string> => {
		const { data } = await client.query({
			query: PLAID_LINK_ACCOUNT_TOKEN_QUERY,
			variables: { platform: Platform.OS === "android" ? "ANDROID" : "IOS" },
			fetchPolicy: "network-only",
		});
		const token = data?.plaidLinkAccountToken?.linkToken;
		if (!token) throw new Error("There is no token for the login at the bank");
		return token;
	}, [client]);
	return { getPlaidLinkToken };
}
