const id = "features.Request.views.RequestFormSectionEdit";

export default {
	[`${id}.requestFormSectionEditHeader`]: "Editar sección",
	[`${id}.externalRequestWarningBanner`]:
		"El cliente verá en portello los cambios en su solicitud original",
	[`${id}.serverValidationError`]: "No se puede guardar la sección. Hay que cambiar lo siguiente:",
	[`${id}.saveButtonLabel`]: "Guardar sección",
};
