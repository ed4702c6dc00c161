export const MoneyHomeTabScreenName = {
	TransactionListTab: "TransactionListTab",
	CardListTab: "CardListTab",
} as const;
export type MoneyHomeTabScreenName =
	(typeof MoneyHomeTabScreenName)[keyof typeof MoneyHomeTabScreenName];
