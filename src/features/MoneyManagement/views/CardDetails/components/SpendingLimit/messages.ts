/*
 * English title of the spending limit row, with the id that its translation uses.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.CardDetails.components.SpendingLimit";

export const messages = {
	spendingLimitTitle: { id: `${id}.spendingLimitTitle`, defaultMessage: "Spending limit" },
} satisfies Record<string, MessageDescriptor>;
