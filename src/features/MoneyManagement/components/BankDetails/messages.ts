import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.BankDetails";

export const messages = {
	checkingLabel: { id: `${id}.checkingLabel`, defaultMessage: "Checking" },
	savingsLabel: { id: `${id}.savingsLabel`, defaultMessage: "Savings" },
} satisfies Record<string, MessageDescriptor>;
