const id = "features.Visit.views.VisitEditSchedule.components.VisitArrivalWindow" as const;

export default {
	[`${id}.title`]: "Franja de llegada",
	[`${id}.arrivalWindowText`]: "Llegada: {arrivalWindow}",
	[`${id}.cannotChangeArrivalWindowToastMessage`]:
		"Las franjas de llegada se pueden cambiar en Brisko Online, en un navegador",
};
