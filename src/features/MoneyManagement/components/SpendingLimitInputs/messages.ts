/*
 * Gives each text of the spending limit inputs and of the formatted limit an id and an English
 * default. Components pass these descriptors to `formatMessage`, which looks up a translation by
 * id.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The Spanish file builds its keys from the same string, so change both together.
 */
const id = "features.MoneyManagement.components.SpendingLimitInputs";

/**
 * `satisfies` checks each descriptor but keeps the literal keys, which `keyof typeof messages`
 * needs to reject a misspelled key.
 */
export const messages = {
	intervalLabel: { id: `${id}.intervalLabel`, defaultMessage: "Frequency" },
	amountLabel: { id: `${id}.amountLabel`, defaultMessage: "Amount" },
	intervalDaily: { id: `${id}.intervalDaily`, defaultMessage: "Daily" },
	intervalWeekly: { id: `${id}.intervalWeekly`, defaultMessage: "Weekly" },
	intervalMonthly: { id: `${id}.intervalMonthly`, defaultMessage: "Monthly" },
	intervalRequired: { id: `${id}.intervalRequired`, defaultMessage: "Select a frequency" },
	spendingLimitAmountRequired: {
		id: `${id}.spendingLimitAmountRequired`,
		defaultMessage: "Amount required",
	},
	spendingLimitAmountMin: {
		id: `${id}.spendingLimitAmountMin`,
		defaultMessage: "Enter an amount greater than {minAmount}",
	},
	spendingLimitAmountMax: {
		id: `${id}.spendingLimitAmountMax`,
		defaultMessage: "Enter an amount below {maxAmount}",
	},
	limitDaily: { id: `${id}.limitDaily`, defaultMessage: "{amount} daily" },
	limitWeekly: { id: `${id}.limitWeekly`, defaultMessage: "{amount} weekly" },
	limitMonthly: { id: `${id}.limitMonthly`, defaultMessage: "{amount} monthly" },
	limitYearly: { id: `${id}.limitYearly`, defaultMessage: "{amount} yearly" },
	limitDefault: { id: `${id}.limitDefault`, defaultMessage: "Default" },
} satisfies Record<string, MessageDescriptor>;
