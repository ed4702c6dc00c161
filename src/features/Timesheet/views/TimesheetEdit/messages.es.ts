const id = "features.Timesheet.views.TimesheetEdit";

export default {
	[`${id}.TimesheetEdit`]: "Editar horas",
	[`${id}.entryNotFound`]: "Abre estas horas desde la pantalla Horas",
};
