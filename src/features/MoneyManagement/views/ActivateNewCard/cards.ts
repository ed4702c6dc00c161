import { type ApolloClient, gql } from "@apollo/client";
import { CardStatus } from "@/graphql/enums";
import type {
	MoneyManagementCardActivateDocument,
	MoneyManagementCardHolderSentCardsDocument,
} from "./cards.generated";

const CARDS_BY_STATUS_QUERY: MoneyManagementCardHolderSentCardsDocument = gql`
	query MoneyManagementCardHolderSentCards($status: CardStatus) {
		moneyManagementCardHolderCards(filter: { status: $status }) {
			nodes {
				id
				last4
				status
			}
		}
	}
`;

export const CARD_ACTIVATE_MUTATION: MoneyManagementCardActivateDocument = gql`
	mutation MoneyManagementCardActivate($input: CardActivationInput!) {
		data: moneyManagementCardActivate(input: $input) {
			card {
				id
				status
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** The user's cards with this status, always from the network. */
async function fetchCards(client: ApolloClient, status: CardStatus) {
	const { data, error } = await client.query({
		query: CARDS_BY_STATUS_QUERY,
		variables: { status },
		fetchPolicy: "network-only",
	});
	if (!data) throw error ?? new Error("No cards");
	return data.moneyManagementCardHolderCards.nodes;
}

export const fetchSentCards = (client: ApolloClient) => fetchCards(client, CardStatus.SENT);

/** Whether the card is active, even if the response to its activation got lost. */
export async function isCardActive(client: ApolloClient, cardId: string): Promise<boolean> {
	const activeCards = await fetchCards(client, CardStatus.ACTIVE);
	return activeCards.some(({ id }) => id === cardId);
}
