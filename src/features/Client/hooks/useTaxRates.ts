import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { AccountTaxRatesQuery, AccountTaxRatesQueryVariables } from "./useTaxRates.generated";

const TAX_RATES_QUERY: TypedDocumentNode<AccountTaxRatesQuery, AccountTaxRatesQueryVariables> = gql`
	query AccountTaxRates {
		account {
			id
			taxRates {
				id
				name
				tax
				default
			}
		}
	}
`;

/** The business's tax rates; none until the service has answered. */
export function useTaxRates({ skip = false } = {}) {
	const { data } = useQuery(TAX_RATES_QUERY, { fetchPolicy: "cache-and-network", skip });
	return data?.account?.taxRates;
}
