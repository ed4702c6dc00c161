import { useApolloClient } from "@apollo/client/react";
import { useIsMounted } from "@/hooks/useIsMounted";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { CARDLIST_QUERY } from "../../hooks/useCardListQuery";
import {
	type NewCard,
	useCreateCardHolderAndIssueCard,
} from "../../hooks/useCreateCardHolderAndIssueCard";

/** The card was ordered at an earlier attempt, of which nobody had heard. This time none was. */
export class EarlierCard extends Error {
	constructor(readonly firstName: string) {
		super();
	}
}

/** Enough to find the card and to tell of it: neither date of birth nor address stay on the phone. */
const keep = ({ userId, legalFirstName }: NewCard) => ({ userId, legalFirstName });

/** Has a card made once, however often answers get lost; rejects as a form's save does. */
export function useIssueCard() {
	const client = useApolloClient();
	const { handleCreateCardHolderAndIssueCard } = useCreateCardHolderAndIssueCard();
	const look = async () => {
		const { data, error } = await client.query({
			query: CARDLIST_QUERY,
			fetchPolicy: "network-only",
			// An answer to an earlier question may be older than the card.
			context: { queryDeduplication: false },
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
			listBefore: async () => (await look()).map(({ id }) => id),
			findSaved: async ({ userId }, _, before) =>
				(await look()).find((card) => !before.includes(card.id) && card.userId === userId),
			tellEarlier: ({ legalFirstName }) => new EarlierCard(legalFirstName),
			isWanted: useIsMounted(),
		},
		attemptsOnPhone("spendCard", keep),
	);
}
