const form = "features.Timesheet.components.TimesheetEntryForm";
const schedule = `${form}.components.TimesheetEntrySchedule`;
const duration = `${form}.components.TimesheetEntryDuration`;
const submit = `${form}.components.TimeSheetEntryFormSubmit`;

export default {
	[`${form}.note`]: "Nota",
	[`${form}.saveButtonLabel`]: "Guardar horas",
	[`${form}.serverValidationError`]:
		"No se pueden guardar las horas. Hay que hacer los siguientes cambios:",
	[`${schedule}.startTime`]: "Inicio",
	[`${schedule}.endTime`]: "Fin",
	[`${duration}.duration`]: "Duración",
	[`${duration}.durationInHours`]: "Duración, horas",
	[`${duration}.durationInMinutes`]: "Duración, minutos",
	[`${duration}.durationHours`]: "h",
	[`${duration}.durationMinutes`]: "min",
	[`${duration}.maxHourValidationError`]: "Máx. {maxHours} h",
	[`${duration}.minHourValidationError`]: "Mín. {minimumHours} h",
	[`${duration}.maxMinutesValidationError`]: "Máx. {maxMinutes} min",
	[`${duration}.minMinutesValidationError`]: "Mín. {minimumMinutes} min",
	[`${submit}.delete`]: "Eliminar",
	[`${submit}.cancel`]: "Cancelar",
	[`${submit}.deleteTimeSheetEntryAlertTitle`]: "Eliminar las horas",
	[`${submit}.deleteTimeSheetEntryAlertText`]:
		"Estas horas desaparecerán para siempre del registro",
};
