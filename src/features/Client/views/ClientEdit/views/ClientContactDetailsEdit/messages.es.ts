const id = "features.Client.views.ClientEdit.views.ClientContactDetailsEdit";

export default {
	[`${id}.clientContactDetailsEditHeader`]: "Editar datos de contacto",
	[`${id}.serverValidationError`]:
		"No se pueden guardar los datos de contacto. Hay que hacer estos cambios:",
};
