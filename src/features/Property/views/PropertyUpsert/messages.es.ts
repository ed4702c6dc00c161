const id = "features.Property.views.PropertyUpsert";

export default {
	[`${id}.PropertyCreate`]: "Agregar propiedad",
	[`${id}.PropertyEdit`]: "Editar propiedad",
	[`${id}.serverValidationError`]:
		"No se puede guardar la propiedad. Hay que hacer los siguientes cambios:",
	[`${id}.saveButtonLabel`]: "Guardar propiedad",
};
