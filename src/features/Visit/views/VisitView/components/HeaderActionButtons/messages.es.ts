const buttons = "features.Visit.views.VisitView.components.HeaderActionButtons";

export default {
	[`${buttons}.completeVisit`]: "Completar visita",
	[`${buttons}.hasBeenCompleted`]: "Visita completada",
	[`${buttons}.isOpen`]: "Visita reabierta",
	[`${buttons}.timerRuns`]: "Cronómetro iniciado",
	[`${buttons}.timerStands`]: "Cronómetro detenido",
	[`${buttons}.getDirections`]: "Cómo llegar",
	[`${buttons}.uncompleteVisit`]: "Completada",
	[`${buttons}.reopenVisit`]: "Reabrir visita",
	[`${buttons}.scheduleNewVisit`]: "Programar nueva visita",
	[`${buttons}.deleteVisit`]: "Eliminar visita",
	[`${buttons}.deleteVisitAlertHeader`]: "¿Eliminar visita?",
	[`${buttons}.deleteVisitAlertBody`]: "Esta visita se eliminará para siempre",
	[`${buttons}.visitDeletedToastLabel`]: "Visita eliminada",
};
