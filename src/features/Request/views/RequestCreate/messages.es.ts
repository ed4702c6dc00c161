const id = "features.Request.views.RequestCreate";

export default {
	[`${id}.requestCreateHeader`]: "Nueva solicitud",
	[`${id}.saveButtonLabel`]: "Guardar solicitud",
	[`${id}.clientDetailsSectionTitle`]: "Para",
	[`${id}.requestTitlePlaceholder`]: "Título de la solicitud",
	[`${id}.serverValidationError`]:
		"No se puede guardar la solicitud. Hay que cambiar lo siguiente:",
	[`${id}.staleFormError`]: "El formulario cambió. Inténtalo de nuevo.",
	[`${id}.productServiceSectionTitle`]: "Producto / Servicio",
	[`${id}.addToRequest`]: "Agregar a la solicitud",
	[`${id}.components.RequestFormSection.requestFormSectionTitle`]: "Formulario de solicitud",
	[`${id}.savedBeforeTitle`]: "Esta solicitud ya se había guardado",
	[`${id}.savedBeforeDescription`]:
		"Lo que cambiaste después todavía no está en ella. Agrégalo a la solicitud.",
};
