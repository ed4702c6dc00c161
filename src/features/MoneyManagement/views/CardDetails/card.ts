import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useQuery } from "@apollo/client/react";
import type {
	KnownCardFragment,
	MoneyManagementCardQuery,
	MoneyManagementCardQueryVariables,
} from "./card.generated";

export type CardRecord = NonNullable<MoneyManagementCardQuery["moneyManagementCard"]>;

/** The kinds of shops that a card is barred from. */
export const keysOf = (categories: CardRecord["blockedSpendCategories"]): string[] =>
	(categories ?? []).map(({ key }) => key);

export type CardAddress = Partial<NonNullable<CardRecord["shippingAddress"]>>;

export const MONEY_MANAGEMENT_CARD_QUERY: TypedDocumentNode<
	MoneyManagementCardQuery,
	MoneyManagementCardQueryVariables
> = gql`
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

/** What the service itself says of a card now. Every screen shows it then. */
export async function readCard(client: ApolloClient, id: string): Promise<CardRecord | null> {
	const { data } = await client.query({
		query: MONEY_MANAGEMENT_CARD_QUERY,
		variables: { id },
		fetchPolicy: "network-only",
		// An answer to an earlier question may be older than the last change.
		context: { queryDeduplication: false },
	});
	return data?.moneyManagementCard ?? null;
}

const KNOWN_CARD: TypedDocumentNode<KnownCardFragment> = gql`
	fragment KnownCard on Card {
		id
		last4
		status
		shippingStatus
	}
`;

/** As much of a card as the list has brought to the phone. */
export function useKnownCard(id: string): KnownCardFragment | undefined {
	const { data, complete } = useFragment({
		fragment: KNOWN_CARD,
		from: id ? { __typename: "Card", id } : null,
	});
	return complete ? data : undefined;
}
