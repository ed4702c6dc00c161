const id = "features.Task.components.EditRecurringTaskBottomSheet";

export default {
	[`${id}.bottomSheetHeader`]: "Esta tarea se repite...",
	[`${id}.updateSingleOption`]: "Cambiar solo esta tarea",
	[`${id}.updateFutureOption`]: "Cambiar todas las tareas futuras",
};
