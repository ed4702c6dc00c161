/*
 * Checks the order and the filtering of mapCardList with small made-up holders.
 */
import type { CardHolder } from "../../../../hooks/useCardListQuery";
import { mapCardList } from "./mapCardList";

/**
 * Fills in just the fields that mapCardList reads, hence the cast. The holder and its user share
 * an id.
 */
const holder = (id: string, cards: string[]) =>
	({
		id,
		name: id,
		user: { id },
		cards: { nodes: cards.map((card) => ({ id: card })) },
	}) as CardHolder;

test("the user's own cards come first, and users without a card are left out", () => {
	const rows = mapCardList(
		[holder("Ben", ["1", "2"]), holder("Maya", ["3"]), holder("Tom", [])],
		"Maya",
	);
	// Headings and cards are compared in one sequence, so a card under the wrong holder fails too.
	expect(rows.map(({ id }) => id)).toEqual(["Maya", "3", "Ben", "1", "2"]);
	expect(rows[0]).toMatchObject({ isCurrentUser: true });
});
