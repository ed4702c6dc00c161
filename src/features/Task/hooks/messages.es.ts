export default {
	"features.Task.views.TaskView.completionError": "No se pudo cambiar el estado de la tarea",
	"features.Task.views.TaskCreate.savedBeforeTitle": "Esta tarea ya se había guardado",
	"features.Task.views.TaskCreate.savedBeforeDescription":
		"Lo que cambiaste después todavía no está en ella. Agrégalo a la tarea.",
};
