const id = "features.Timesheet";

export default {
	[`${id}.TimesheetView`]: "Horas",
	[`${id}.TimesheetView.calendar`]: "calendario",
	[`${id}.components.TrackedTime.trackedTimeHeader`]: "Tiempo registrado",
	[`${id}.components.EmptyTimesheet.emptyTimeSheetHeaderToday`]: "No hay horas registradas hoy",
	[`${id}.components.EmptyTimesheet.emptyTimeSheetHeaderOtherDay`]:
		"No hay horas registradas el {date}",
	[`${id}.components.EmptyTimesheet.emptyTimeSheetSubtextToday`]:
		"Puedes registrar tu tiempo marcando la entrada",
	[`${id}.components.EmptyTimesheet.emptyTimeSheetSubtextNonToday`]:
		"Solo se pueden agregar horas al día de hoy",
	[`${id}.components.DayNotLoaded.dayNotLoaded`]: "Este día no se puede cargar ahora",
	[`${id}.components.DayNotLoaded.restNotLoaded`]: "El resto de este día no se puede cargar ahora",
};
