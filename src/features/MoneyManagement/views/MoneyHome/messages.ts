import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyHome";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
	transactionsTabTitle: { id: `${id}.transactionsTabTitle`, defaultMessage: "Transactions" },
	cardsTabTitle: { id: `${id}.cardsTabTitle`, defaultMessage: "Cards" },
	moveMoneyAccessibilityLabel: {
		id: `${id}.moveMoneyAccessibilityLabel`,
		defaultMessage: "move money",
	},
	moveMoneyUnavailable: {
		id: `${id}.moveMoneyUnavailable`,
		defaultMessage: "Move money not available",
	},
	insufficientFunds: {
		id: `${id}.insufficientFunds`,
		defaultMessage: "You have insufficient funds. Money movement is not available.",
	},
	dailyTransactionLimit: {
		id: `${id}.dailyTransactionLimit`,
		defaultMessage: "You have reached your daily limit. Money movement is not available.",
	},
} satisfies Record<string, MessageDescriptor>;
