import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.CardDetails.components.ATMWithdrawal";

export const messages = {
	atmWithdrawalLimitTitle: {
		id: `${id}.atmWithdrawalLimitTitle`,
		defaultMessage: "ATM withdrawal",
	},
	atmWithdrawalLimitDisplayText: {
		id: `${id}.atmWithdrawalLimitDisplayText`,
		defaultMessage: "daily limit",
	},
	atmWithdrawalLimitDisplayTextDefault: {
		id: `${id}.atmWithdrawalLimitDisplayTextDefault`,
		defaultMessage: "Default daily limit",
	},
	atmWithdrawalLimitDisplayTextDisabled: {
		id: `${id}.atmWithdrawalLimitDisplayTextDisabled`,
		defaultMessage: "Disabled",
	},
	withdrawalVisaATM: {
		id: `${id}.components.ATMWithdrawalOverlayContent.withdrawalVisaATM`,
		defaultMessage: "Cash can be withdrawn at any ATM that accepts Visa. ",
	},
	findATM: {
		id: `${id}.components.ATMWithdrawalOverlayContent.findATM`,
		defaultMessage: "Find an ATM",
	},
	supportText: {
		id: `${id}.components.ATMWithdrawalOverlayContent.supportText`,
		defaultMessage: "Up to {maxATMWithdrawalLimit} a day, including any fees charged by the ATM.",
	},
	saveButtonLabel: {
		id: `${id}.components.ATMWithdrawalOverlayContent.saveButtonLabel`,
		defaultMessage: "Save ATM limit",
	},
	errorMessage: {
		id: `${id}.components.ATMWithdrawalOverlayContent.errorMessage`,
		defaultMessage: "Your changes could not be saved at this time. Please try again.",
	},
} satisfies Record<string, MessageDescriptor>;
