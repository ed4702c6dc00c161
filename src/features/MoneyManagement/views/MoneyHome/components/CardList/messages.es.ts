/**
 * Maps the card list's message ids to Spanish texts, under the same prefix as messages.ts.
 */
const id = "features.MoneyManagement.views.MoneyHome.components.CardList";

/**
 * The names in braces are filled in by the code and must stay untranslated: amount for the limits,
 * name for the holder.
 */
export default {
	[`${id}.addCardAction`]: "Agregar tarjeta",
	[`${id}.physicalCardCopy`]: "Tarjeta física",
	[`${id}.spendingLimitDefault`]: "Límite de gasto: {amount}",
	[`${id}.spendingLimitDaily`]: "Límite diario: {amount}",
	[`${id}.spendingLimitWeekly`]: "Límite semanal: {amount}",
	[`${id}.spendingLimitMonthly`]: "Límite mensual: {amount}",
	[`${id}.spendingLimitYearly`]: "Límite anual: {amount}",
	[`${id}.spendingLimitInterval`]: "Límite total: {amount}",
	[`${id}.you`]: "{name} (tú)",
};
