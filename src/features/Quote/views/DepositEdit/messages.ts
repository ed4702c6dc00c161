import type { MessageDescriptor } from "react-intl";

const id = "features.Quote.views.DepositEdit" as const;
const rate = `${id}.components.InputDepositRate` as const;

export const messages = {
	depositAdd: { id: `${id}.depositAdd`, defaultMessage: "Add required deposit" },
	depositEdit: { id: `${id}.depositEdit`, defaultMessage: "Edit required deposit" },
	depositSaveButton: { id: `${id}.depositSaveButton`, defaultMessage: "Save Deposit" },
	removeDeposit: { id: `${id}.removeDeposit`, defaultMessage: "Remove Deposit" },
	percentLabel: { id: `${id}.percentLabel`, defaultMessage: "Percent (%)" },
	fixedLabel: { id: `${id}.fixedLabel`, defaultMessage: "Fixed" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Deposit can't be saved. The following changes need to be made:",
	},
	rateFieldPlaceholder: {
		id: `${rate}.rateFieldPlaceholder`,
		defaultMessage: "Required deposit",
	},
	minimumDepositRateUnitError: {
		id: `${rate}.minimumDepositRateUnitError`,
		defaultMessage: "Please enter a deposit amount greater than zero",
	},
	maximumDepositRateUnitError: {
		id: `${rate}.maximumDepositRateUnitError`,
		defaultMessage:
			"Please enter a deposit amount less than or equal to the quote total ({formattedQuoteTotal})",
	},
	depositRatePercentageRangeError: {
		id: `${rate}.depositRatePercentageRangeError`,
		defaultMessage: "Please enter a percentage amount between 0 and 100",
	},
} satisfies Record<string, MessageDescriptor>;
