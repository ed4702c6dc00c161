const id = "features.Quote.views.DepositEdit" as const;
const rate = `${id}.components.InputDepositRate` as const;

export default {
	[`${id}.depositAdd`]: "Agregar un anticipo",
	[`${id}.depositEdit`]: "Editar el anticipo",
	[`${id}.depositSaveButton`]: "Guardar anticipo",
	[`${id}.removeDeposit`]: "Quitar anticipo",
	[`${id}.percentLabel`]: "Porcentaje (%)",
	[`${id}.fixedLabel`]: "Fijo",
	[`${id}.serverValidationError`]:
		"No se puede guardar el anticipo. Hay que hacer los siguientes cambios:",
	[`${rate}.rateFieldPlaceholder`]: "Anticipo requerido",
	[`${rate}.minimumDepositRateUnitError`]: "Escribe un anticipo mayor que cero",
	[`${rate}.maximumDepositRateUnitError`]:
		"Escribe un anticipo que no supere el total del presupuesto ({formattedQuoteTotal})",
	[`${rate}.depositRatePercentageRangeError`]: "Escribe un porcentaje entre 0 y 100",
};
