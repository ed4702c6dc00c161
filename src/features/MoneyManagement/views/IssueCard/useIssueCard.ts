import { useApolloClient } from "@apollo/client/react";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { CARDLIST_QUERY } from "../../hooks/useCardListQuery";
import {
	type NewCard,
	useCreateCardHolderAndIssueCard,
} from "../../hooks/useCreateCardHolderAndIssueCard";

/** An earlier attempt, whose response got lost, had already ordered the card. This attempt ordered none. */
export class CardAlreadyIssuedError extends Error {
	constructor(readonly firstName: string) {
		super();
	}
}

/** Enough to find the card and name its holder: neither date of birth nor address are stored on the phone. */
const toStoredInput = ({ userId, legalFirstName }: NewCard) => ({ userId, legalFirstName });

/** Issues a card exactly once, even if responses get lost. Rejects with a `FormSubmitError` or `CardAlreadyIssuedError`. */
export function useIssueCard() {
	const client = useApolloClient();
	const { handleCreateCardHolderAndIssueCard } = useCreateCardHolderAndIssueCard();
	const fetchIssuedCards = async () => {
		const { data, error } = await client.query({
			query: CARDLIST_QUERY,
			fetchPolicy: "network-only",
		});
		if (!data) throw error ?? new Error("No cards");
		const holders = data.moneyManagementCardHolders?.nodes ?? [];
		return holders.flatMap(({ user, cards }) =>
			(cards?.nodes ?? []).map(({ id }) => ({ id, userId: user?.id })),
		);
	};
	return useSaveOnce<NewCard, unknown>(
		{
			save: handleCreateCardHolderAndIssueCard,
			async listExistingIds() {
				const cards = await fetchIssuedCards();
				return cards.map(({ id }) => id);
			},
			async findSaved({ userId }, _startedAt, earlierIds) {
				const cards = await fetchIssuedCards();
				return cards.find((card) => !earlierIds.includes(card.id) && card.userId === userId);
			},
			createAlreadySavedError: ({ legalFirstName }) => new CardAlreadyIssuedError(legalFirstName),
		},
		attemptsOnPhone("spendCard", toStoredInput),
	);
}
