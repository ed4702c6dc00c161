/**
 * Gives the Spanish texts for the schedule header, keyed by the same ids as the default messages.
 */
const id = "features.Schedule.views.ScheduleView";

export default {
	[`${id}.today`]: "Seleccionar la fecha de hoy",
	[`${id}.filter`]: "Filtrar",
};
