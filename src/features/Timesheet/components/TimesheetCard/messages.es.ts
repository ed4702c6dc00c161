const id = "features.Timesheet.components.TimesheetCard";

export default {
	[`${id}.trackedTimeLabel`]: "Tiempo registrado:",
	[`${id}.timesheetEdit`]: "Editar",
	[`${id}.editA11YLabel`]: "Editar {entry}, {time}",
	[`${id}.runningTimesheetCardButton`]: "Detener cronómetro",
	[`${id}.approved`]: "Aprobado",
	[`${id}.openVisit`]: "Abrir la visita {title}",
	[`${id}.untitledVisit`]: "Visita",
};
