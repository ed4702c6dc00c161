const form = "features.Task.views.TaskCreate.components.TaskCreateForm";

export default {
	"features.Task.views.TaskCreate.taskCreate": "Nueva tarea",
	[`${form}.scheduleSectionHeader`]: "Horario",
	[`${form}.saveButtonLabel`]: "Guardar",
	[`${form}.serverValidationError`]: "No se puede guardar la tarea. Hay que cambiar lo siguiente:",
};
