const form = "features.Tax.components.TaxRateCreate";

export default {
	[`${form}.addTaxRateLabel`]: "Nuevo impuesto",
	[`${form}.saveButtonLabel`]: "Guardar impuesto",
	[`${form}.taxNameLabel`]: "Nombre del impuesto",
	[`${form}.taxRateLabel`]: "Porcentaje",
	[`${form}.taxDescriptionLabel`]: "Descripción interna",
	[`${form}.serverValidationError`]:
		"No se puede guardar el impuesto. Hay que hacer estos cambios:",
	[`${form}.taxRateError`]: "Escribe un número mayor o igual que cero",
	[`${form}.noTaxNameError`]: "Escribe un nombre",
	[`${form}.tooManyDecimalValues`]: "Como máximo 4 decimales",
	[`${form}.over100Percent`]: "Escribe un número menor que cien",
};
