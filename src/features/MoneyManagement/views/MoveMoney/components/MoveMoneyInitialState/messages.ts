import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyInitialState";

export const messages = {
	linkNewAccountButtonLabel: {
		id: `${id}.linkNewAccountButtonLabel`,
		defaultMessage: "Link new account",
	},
	linkAccountButtonLabel: { id: `${id}.linkAccountButtonLabel`, defaultMessage: "Link account" },
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Something went wrong" },
	errorMessage: { id: `${id}.errorMessage`, defaultMessage: "Please try again" },
	primaryButtonLabel: { id: `${id}.primaryButtonLabel`, defaultMessage: "Continue" },
	accountSelectionTitle: {
		id: `${id}.components.MoveMoneyAccountSelection.accountSelectionTitle`,
		defaultMessage: "To",
	},
	linkAccountMessageDescription: {
		id: `${id}.components.MoveMoneyEmptyState.linkAccountMessageDescription`,
		defaultMessage: "Link an account to move money",
	},
	linkAccountMessageTitle: {
		id: `${id}.components.MoveMoneyEmptyState.linkAccountMessageTitle`,
		defaultMessage: "No linked accounts",
	},
} satisfies Record<string, MessageDescriptor>;
