const id = "features.Visit.views.VisitEditSchedule" as const;

export default {
	[`${id}.scheduleTitle`]: "Editar el horario",
	[`${id}.saveScheduleLabel`]: "Guardar",
	[`${id}.serverValidationError`]: "No se puede guardar.",
};
