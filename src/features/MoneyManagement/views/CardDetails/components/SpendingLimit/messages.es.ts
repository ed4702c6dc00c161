/**
 * Spanish title of the spending limit row, keyed by message id.
 */
const id = "features.MoneyManagement.views.CardDetails.components.SpendingLimit";

export default {
	[`${id}.spendingLimitTitle`]: "Límite de gasto",
};
