/*
 * Defines the card list's texts with their ids and English defaults. CardList picks the limit
 * messages by key through a lookup table, the others by name.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyHome.components.CardList";

/**
 * The exact keys kept by satisfies let CardList type its table as keyof typeof messages, so
 * renaming a limit message here without changing the table fails to compile. The amount arrives
 * already formatted as currency.
 */
export const messages = {
	addCardAction: { id: `${id}.addCardAction`, defaultMessage: "Add card" },
	physicalCardCopy: { id: `${id}.physicalCardCopy`, defaultMessage: "Physical card" },
	spendingLimitDefault: {
		id: `${id}.spendingLimitDefault`,
		defaultMessage: "Spending limit: {amount}",
	},
	spendingLimitDaily: { id: `${id}.spendingLimitDaily`, defaultMessage: "Daily limit: {amount}" },
	spendingLimitWeekly: {
		id: `${id}.spendingLimitWeekly`,
		defaultMessage: "Weekly limit: {amount}",
	},
	spendingLimitMonthly: {
		id: `${id}.spendingLimitMonthly`,
		defaultMessage: "Monthly limit: {amount}",
	},
	spendingLimitYearly: {
		id: `${id}.spendingLimitYearly`,
		defaultMessage: "Yearly limit: {amount}",
	},
	spendingLimitInterval: {
		id: `${id}.spendingLimitInterval`,
		defaultMessage: "All time limit: {amount}",
	},
	you: { id: `${id}.you`, defaultMessage: "{name} (You)" },
} satisfies Record<string, MessageDescriptor>;
