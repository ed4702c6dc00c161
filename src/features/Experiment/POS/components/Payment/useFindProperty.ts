import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import type { SaleClientDocument } from "./useFindProperty.generated";

const SALE_CLIENT_QUERY: SaleClientDocument = gql`
	query SaleClient($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			clientProperties(last: 1) {
				nodes {
					id
				}
			}
		}
	}
`;

/** Finds the address that an earlier save has stored, although its response got lost. */
export function useFindProperty(clientId: string) {
	const client = useApolloClient();
	return useCallback(async (): Promise<string | undefined> => {
		const { data } = await client.query({
			query: SALE_CLIENT_QUERY,
			variables: { clientId },
			fetchPolicy: "no-cache",
		});
		return data?.client?.clientProperties.nodes[0]?.id;
	}, [client, clientId]);
}
