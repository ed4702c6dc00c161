import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { CardListDocument, CardListQuery } from "./useCardListQuery.generated";

export type CardHolder = NonNullable<CardListQuery["moneyManagementCardHolders"]>["nodes"][number];
export type SpendCard = NonNullable<CardHolder["cards"]>["nodes"][number];

export const CARDLIST_QUERY: CardListDocument = gql`
	query CardList {
		moneyManagementCardHolders(
			sort: { key: NAME, direction: ASCENDING }
			filter: { status: ACTIVE }
		) {
			nodes {
				...CardHoldersList
			}
		}
	}
	fragment CardHoldersList on CardHolder {
		id
		name
		email
		status
		user {
			id
		}
		cards {
			nodes {
				...CardList
			}
		}
	}
	fragment CardList on Card {
		id
		cardType
		last4
		issuedDate
		status
		shippingStatus
		spendingLimits {
			amount
			interval
		}
	}
`;

/** Card holders with their cards, sorted by name. */
export const useCardListQuery = () =>
	useQuery(CARDLIST_QUERY, { fetchPolicy: "cache-and-network", nextFetchPolicy: "cache-first" });
