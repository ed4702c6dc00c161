import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	BriskoPaymentsManagedAccountAddressDocument,
	BriskoPaymentsManagedAccountAddressQuery,
} from "./useBriskoPaymentsManagedAccountAddressQuery.generated";

export type ManagedAccountAddress = NonNullable<
	NonNullable<BriskoPaymentsManagedAccountAddressQuery["briskoPaymentsManagedAccount"]>["address"]
>;

export const BRISKO_PAYMENTS_MANAGED_ACCOUNT_ADDRESS_QUERY: BriskoPaymentsManagedAccountAddressDocument = gql`
	query BriskoPaymentsManagedAccountAddress {
		briskoPaymentsManagedAccount {
			id
			address {
				city
				country
				postalCode
				province
				street
			}
			companyName
		}
	}
`;

/** The business's details at the card processor. */
export const useBriskoPaymentsManagedAccountAddressQuery = () =>
	useQuery(BRISKO_PAYMENTS_MANAGED_ACCOUNT_ADDRESS_QUERY);
