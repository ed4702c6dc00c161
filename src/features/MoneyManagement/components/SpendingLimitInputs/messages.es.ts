/**
 * Spanish texts keyed by full message id, so the prefix and the keys must match those in
 * messages.ts exactly.
 */
const id = "features.MoneyManagement.components.SpendingLimitInputs";

/**
 * Placeholders such as `{amount}` stay untranslated, because `formatMessage` fills them by name.
 */
export default {
	[`${id}.intervalLabel`]: "Frecuencia",
	[`${id}.amountLabel`]: "Monto",
	[`${id}.intervalDaily`]: "Diario",
	[`${id}.intervalWeekly`]: "Semanal",
	[`${id}.intervalMonthly`]: "Mensual",
	[`${id}.intervalRequired`]: "Elige una frecuencia",
	[`${id}.spendingLimitAmountRequired`]: "El monto es obligatorio",
	[`${id}.spendingLimitAmountMin`]: "Escribe un monto mayor que {minAmount}",
	[`${id}.spendingLimitAmountMax`]: "Escribe un monto menor que {maxAmount}",
	[`${id}.limitDaily`]: "{amount} al día",
	[`${id}.limitWeekly`]: "{amount} a la semana",
	[`${id}.limitMonthly`]: "{amount} al mes",
	[`${id}.limitYearly`]: "{amount} al año",
	[`${id}.limitDefault`]: "Predeterminado",
};
