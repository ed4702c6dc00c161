export default {
	"features.Timesheet.TimesheetView": "Horas",
	"features.Timesheet.components.TrackedTime.trackedTimeHeader": "Tiempo registrado",
	"features.Timesheet.components.EmptyTimesheet.emptyTimeSheetHeaderToday":
		"No hay horas registradas hoy",
	"features.Timesheet.components.EmptyTimesheet.emptyTimeSheetSubtextToday":
		"Puedes registrar tu tiempo fichando la entrada",
	"features.Timesheet.components.TimesheetEntryNodeContainer.generalTimer": "General",
	"features.Timesheet.components.RunningEntry.visitLabel": "Visita ({clientName})",
};
