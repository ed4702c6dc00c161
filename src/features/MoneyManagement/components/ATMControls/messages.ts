import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.ATMControls";

export const messages = {
	switchLabel: { id: `${id}.switchLabel`, defaultMessage: "ATM withdrawals" },
	amountLabel: { id: `${id}.amountLabel`, defaultMessage: "Daily Limit" },
	atmLimitRequiredValidation: {
		id: `${id}.atmLimitRequiredValidation`,
		defaultMessage: "ATM limit is required",
	},
	atmLimitRangeValidation: {
		id: `${id}.atmLimitRangeValidation`,
		defaultMessage: "Set a limit from $1.00 to {maxATMWithdrawalLimit}",
	},
} satisfies Record<string, MessageDescriptor>;
