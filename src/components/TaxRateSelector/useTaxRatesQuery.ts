import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { TaxRatesDocument, TaxRatesQuery } from "./useTaxRatesQuery.generated";

export const TAX_RATES_QUERY: TaxRatesDocument = gql`
	query TaxRates($searchTerm: String) {
		taxRates(searchTerm: $searchTerm, first: 100) @whole {
			nodes {
				tax
				name
				label
				id
				description
				default
				components {
					id
					label
					name
					tax
				}
			}
		}
	}
`;

export type TaxRate = TaxRatesQuery["taxRates"]["nodes"][number];

const noRates: readonly never[] = [];

export function useTaxRatesQuery(searchTerm?: string) {
	const { data, previousData, loading, error, refetch } = useQuery(TAX_RATES_QUERY, {
		variables: { searchTerm },
		fetchPolicy: "cache-and-network",
	});
	const newestData = data ?? previousData;
	const taxRates: readonly TaxRate[] = newestData?.taxRates.nodes ?? noRates;
	return { taxRates, areRatesLoaded: newestData !== undefined, loading, error, refetch };
}
