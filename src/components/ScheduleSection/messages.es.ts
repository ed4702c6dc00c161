/**
 * Spanish texts for the schedule row, under the ids from `messages.ts`.
 */
export default {
	"components.ScheduleSection.unscheduled": "Sin programar",
	"components.ScheduleSection.scheduleSummary": "Resumen",
	"components.ScheduleSection.scheduleRepeats": "Se repite",
};
