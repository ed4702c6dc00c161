const view = "features.Job.views.JobEdit";

export default {
	[`${view}.jobEdit`]:
		"Editar {section, select, Instructions {instrucciones} other {datos del trabajo}}",
	[`${view}.jobInstructionsAdd`]: "Agregar instrucciones",
	[`${view}.serverValidationError`]: "No se puede guardar el trabajo. Hay que hacer estos cambios:",
};
