import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useAccountContext } from "@/providers/Account";
import type { AccountTaxRatesDocument } from "./useTaxRates.generated";

const ACCOUNT_TAX_RATES: AccountTaxRatesDocument = gql`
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

/** The business's tax rates. Until the service has answered, those of the account's stored copy. */
export function useTaxRates() {
	const { account } = useAccountContext();
	const { data } = useQuery(ACCOUNT_TAX_RATES, { fetchPolicy: "cache-and-network" });
	return data?.account.taxRates ?? account.taxRates;
}
