const id = "features.Task.views.TaskView";

export default {
	[`${id}.incompleteTask`]: "Completar tarea",
	[`${id}.completedTask`]: "Completada",
	[`${id}.deleteTask`]: "Eliminar tarea",
	[`${id}.deleteSingleTask`]: "Eliminar solo esta tarea",
	[`${id}.deleteFutureTasks`]: "Eliminar todas las tareas futuras",
	[`${id}.recurringTaskBottomSheetHeader`]: "Esta tarea se repite...",
	[`${id}.taskDeleteAlertHeading`]: "Eliminar tarea",
	[`${id}.taskDeleteAlertSubHeading`]: "La tarea se eliminará para siempre",
	[`${id}.taskDeleteFutureAlertHeading`]: "Eliminar tareas",
	[`${id}.taskDeleteFutureAlertSubHeading`]:
		"Se eliminarán para siempre esta tarea y todas las futuras",
	[`${id}.deleteTaskToast`]: "Tarea eliminada",
	[`${id}.scheduleHeading`]: "Horario",
	[`${id}.repeatHeading`]: "Se repite",
	[`${id}.unscheduled`]: "Esta tarea no está programada",
	[`${id}.overview`]: "Resumen",
	[`${id}.clientA11yLabel`]: "Tarjeta del cliente",
	[`${id}.loading`]: "cargando",
};
