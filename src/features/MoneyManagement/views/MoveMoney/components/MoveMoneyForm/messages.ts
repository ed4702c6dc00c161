import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyForm";

export const messages = {
	amountPlaceholder: { id: `${id}.amountPlaceholder`, defaultMessage: "Amount" },
	continueButtonLabel: { id: `${id}.continueButtonLabel`, defaultMessage: "Continue" },
	amountBelowMinimumError: {
		id: `${id}.amountBelowMinimumError`,
		defaultMessage: "Enter an amount larger than $1.00",
	},
	dailyLimitReached: {
		id: `${id}.dailyLimitReached`,
		defaultMessage: "Exceeds daily limit by {dailyLimitExcess}, please enter lower amount",
	},
	requiredAmount: { id: `${id}.requiredAmount`, defaultMessage: "Amount is required" },
	dailyExpressAchLimit: {
		id: `${id}.dailyExpressAchLimit`,
		defaultMessage: "Express daily limit balance: {balance}",
	},
	dailyStandardAchLimit: {
		id: `${id}.dailyStandardAchLimit`,
		defaultMessage: "Standard daily limit balance: {balance}",
	},
	dailyLimitBalance: {
		id: `${id}.dailyLimitBalance`,
		defaultMessage: "Daily limit balance: {balance}",
	},
	exceedsAvailableExpressBalance: {
		id: `${id}.exceedsAvailableExpressBalance`,
		defaultMessage:
			"Insufficient funds. Please ensure you have enough funds for the transfer amount and fee.",
	},
	exceedsAvailableStandardBalance: {
		id: `${id}.exceedsAvailableStandardBalance`,
		defaultMessage:
			"Insufficient funds. Please ensure you have enough funds for the transfer amount.",
	},
	expressTransferFeeLabel: {
		id: `${id}.components.expressTransferFeeLabel`,
		defaultMessage: "Express transfer fee",
	},
} satisfies Record<string, MessageDescriptor>;
