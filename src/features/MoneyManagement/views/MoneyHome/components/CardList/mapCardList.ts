/*
 * Flattens the holders and their cards into the rows that CardList renders, told apart by their
 * kind.
 */
import type { CardHolder, SpendCard } from "../../../../hooks/useCardListQuery";

export type CardRow =
	| { kind: "holder"; id: string; name: string | null; isCurrentUser: boolean }
	| { kind: "card"; id: string; card: SpendCard; hasTopBorder: boolean };

/** Each holder followed by their cards, the current user first. */
export function mapCardList(
	holders: readonly CardHolder[] = [],
	currentUserId: string | undefined,
): CardRow[] {
	let rows: CardRow[] = [];
	for (const { id, name, user, cards } of holders) {
		// Prevents a heading with no cards below it.
		if (!cards?.nodes.length) continue;
		// Without the Boolean check, a holder with no user would equal an undefined currentUserId
		// and be marked as the current user.
		const isCurrentUser = Boolean(user) && user?.id === currentUserId;
		// The first card has no line above it, as it follows the heading: two cards get false,
		// then true.
		const holderRows: CardRow[] = [
			{ kind: "holder", id, name, isCurrentUser },
			...cards.nodes.map(
				(card, cardIndex): CardRow => ({
					kind: "card",
					id: card.id,
					card,
					hasTopBorder: cardIndex > 0,
				}),
			),
		];
		// For Ben, then Maya as the current user, the rows are Ben's first, and Maya's are then
		// put in front. Other holders keep their incoming order.
		rows = isCurrentUser ? [...holderRows, ...rows] : [...rows, ...holderRows];
	}
	return rows;
}
