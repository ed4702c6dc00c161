import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import type { SaleClientDocument } from "./useFindProperty.generated";

const SALE_CLIENT: SaleClientDocument = gql`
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

/** The address stored by an earlier save whose answer got lost. */
export function useFindProperty(clientId: string) {
	const client = useApolloClient();
	return useCallback(async (): Promise<string | undefined> => {
		const { data } = await client.query({
			query: SALE_CLIENT,
			variables: { clientId },
			fetchPolicy: "no-cache",
		});
		return data?.client?.clientProperties.nodes[0]?.id;
	}, [client, clientId]);
}
