const id = "features.Task.views.EditDetails";

export default {
	[`${id}.editDetails`]: "Editar la tarea",
	[`${id}.saveButtonLabel`]: "Guardar tarea",
	[`${id}.serverValidationError`]: "No se puede guardar la tarea. Hay que cambiar lo siguiente:",
};
