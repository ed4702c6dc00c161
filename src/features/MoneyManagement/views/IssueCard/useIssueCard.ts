import { useApolloClient } from "@apollo/client/react";
import { useAddOnce } from "../../hooks/useAddOnce";
import { CARDLIST_QUERY } from "../../hooks/useCardListQuery";
import {
	type NewCard,
	useCreateCardHolderAndIssueCard,
} from "../../hooks/useCreateCardHolderAndIssueCard";

/** Has a card made exactly once. Call `begin` when its review opens. */
export function useIssueCard() {
	const client = useApolloClient();
	const { handleCreateCardHolderAndIssueCard } = useCreateCardHolderAndIssueCard();
	return useAddOnce<NewCard, { id: string; userId?: string }>({
		send: handleCreateCardHolderAndIssueCard,
		async look() {
			const { data, error } = await client.query({
				query: CARDLIST_QUERY,
				fetchPolicy: "network-only",
				// An answer to an earlier question may be older than the card.
				context: { queryDeduplication: false },
			});
			if (!data) throw error ?? new Error("No cards");
			return data.moneyManagementCardHolders.nodes.flatMap(({ user, cards }) =>
				cards.nodes.map(({ id }) => ({ id, userId: user?.id })),
			);
		},
		is: (card, { userId }) => userId === card.userId,
	});
}
