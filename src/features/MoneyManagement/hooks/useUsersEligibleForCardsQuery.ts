import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	MoneyManagementUsersEligibleForCardsDocument,
	MoneyManagementUsersEligibleForCardsQuery,
} from "./useUsersEligibleForCardsQuery.generated";

export type EligibleUser =
	MoneyManagementUsersEligibleForCardsQuery["moneyManagementUsersEligibleForCards"]["nodes"][number];

export const ELIGIBLE_USERS_QUERY: MoneyManagementUsersEligibleForCardsDocument = gql`
	query MoneyManagementUsersEligibleForCards {
		moneyManagementUsersEligibleForCards {
			nodes {
				id
				name {
					full
				}
				phone {
					raw
				}
			}
		}
	}
`;

/** Team members who may get a card. */
export const useUsersEligibleForCardsQuery = () =>
	useQuery(ELIGIBLE_USERS_QUERY, {
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
