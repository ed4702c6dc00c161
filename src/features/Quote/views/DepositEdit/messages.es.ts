const id = "features.Quote.views.DepositEdit" as const;
const rate = `${id}.components.InputDepositRate` as const;

export default {
	[`${id}.depositAdd`]: "Agregar un depósito",
	[`${id}.depositEdit`]: "Editar el depósito",
	[`${id}.depositSaveButton`]: "Guardar el depósito",
	[`${id}.removeDeposit`]: "Quitar el depósito",
	[`${id}.percentLabel`]: "Porcentaje (%)",
	[`${id}.fixedLabel`]: "Fijo",
	[`${id}.serverValidationError`]:
		"No se puede guardar el depósito. Hay que hacer los siguientes cambios:",
	[`${rate}.rateFieldPlaceholder`]: "Depósito requerido",
	[`${rate}.minimumDepositRateUnitError`]: "Escribe un depósito mayor que cero",
	[`${rate}.maximumDepositRateUnitError`]:
		"Escribe un depósito que no supere el total del presupuesto ({formattedQuoteTotal})",
	[`${rate}.depositRatePercentageRangeError`]: "Escribe un porcentaje entre 0 y 100",
};
