const id = "features.Task.views.TaskScheduleEdit";

export default {
	[`${id}.taskSchedule`]: "Programar la tarea",
	[`${id}.saveSchedule`]: "Guardar horario",
	[`${id}.serverValidationError`]: "No se puede guardar la tarea. Hay que cambiar lo siguiente:",
};
