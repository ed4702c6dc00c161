/*
 * English texts and ids for the sheet that edits a spending limit.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The Spanish file repeats this prefix, and the two must stay equal for its texts to be found.
 */
const id = "features.MoneyManagement.views.CardDetails.components.SetSpendingLimit";

export const messages = {
	spendingLimitTitle: { id: `${id}.spendingLimitTitle`, defaultMessage: "Spending limit" },
	spendingLimitMessage: {
		id: `${id}.spendingLimitMessage`,
		defaultMessage:
			"Update this card’s spending limit anytime. Any transactions that have already been initiated will still be processed.",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save spend limit" },
	onSaveErrorMessage: {
		id: `${id}.onSaveErrorMessage`,
		defaultMessage:
			"Your changes could not be saved at this time. Try again using the Save button below.",
	},
} satisfies Record<string, MessageDescriptor>;
