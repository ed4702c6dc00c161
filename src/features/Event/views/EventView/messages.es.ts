const id = "features.Event.views.EventView";

export default {
	[`${id}.scheduleTitle`]: "Horario",
	[`${id}.summaryTitle`]: "Resumen",
	[`${id}.repeatsTitle`]: "Se repite",
	[`${id}.teamTitle`]: "Equipo",
	[`${id}.teamDescription`]: "Todos pueden ver el evento",
};
