import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useQuery } from "@apollo/client/react";
import type {
	KnownCardFragment,
	MoneyManagementCardDocument,
	MoneyManagementCardQuery,
} from "./card.generated";

export type CardRecord = NonNullable<MoneyManagementCardQuery["moneyManagementCard"]>;

/** The keys of a card's blocked spending categories. */
export const getCategoryKeys = (categories: CardRecord["blockedSpendCategories"]): string[] =>
	(categories ?? []).map(({ key }) => key);

export type CardAddress = Partial<NonNullable<CardRecord["shippingAddress"]>>;

export const MONEY_MANAGEMENT_CARD_QUERY: MoneyManagementCardDocument = gql`
	query MoneyManagementCard($id: EncodedId!) {
		moneyManagementCard(id: $id) {
			id
			last4
			status
			shippingStatus
			expMonth
			expYear
			eta
			cancellationDate
			shippingAddress {
				address1
				address2
				city
				country
				zip
				state
			}
			cardHolder {
				id
				name
				user {
					id
				}
				billingAddress {
					address1
					address2
					city
					state
					country
					zip
				}
			}
			spendingLimits {
				amount
				interval
			}
			blockedSpendCategories {
				key
			}
			dailyAtmLimitAmount
		}
	}
`;

export const useMoneyManagementCardQuery = (id: string) =>
	useQuery(MONEY_MANAGEMENT_CARD_QUERY, {
		variables: { id },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});

/** Reads a card from the network. All screens show the result. */
export async function fetchCard(client: ApolloClient, id: string): Promise<CardRecord | null> {
	const { data } = await client.query({
		query: MONEY_MANAGEMENT_CARD_QUERY,
		variables: { id },
		fetchPolicy: "network-only",
	});
	return data?.moneyManagementCard ?? null;
}

const CACHED_CARD_FIELDS: TypedDocumentNode<KnownCardFragment> = gql`
	fragment KnownCard on Card {
		id
		last4
		status
		shippingStatus
	}
`;

/** The fields of a card that the list has already loaded. */
export function useCachedCard(id: string): KnownCardFragment | undefined {
	const { data, complete } = useFragment({
		fragment: CACHED_CARD_FIELDS,
		from: id ? { __typename: "Card", id } : null,
	});
	return complete ? data : undefined;
}
