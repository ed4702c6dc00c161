const view = "features.Experiment.POS.views.POSProductOrServiceUpsert.POSProductOrServiceUpsert";

export default {
	[`${view}.editTitle`]: "Editar artículo",
	[`${view}.createTitle`]: "Crear artículo",
	[`${view}.saveButtonLabel`]: "Guardar artículo",
	[`${view}.nameLabel`]: "Nombre",
	[`${view}.nameRequired`]: "Escribe un nombre",
	[`${view}.descriptionLabel`]: "Descripción",
	[`${view}.unitPriceLabel`]: "Precio por unidad",
	[`${view}.removeLabel`]: "Eliminar de la lista",
	[`${view}.removeConfirmTitle`]: "¿Eliminar el artículo?",
	[`${view}.serverValidationError`]:
		"No se puede guardar el artículo. Hay que hacer estos cambios:",
	[`${view}.removalError`]: "No se puede eliminar el artículo",
};
