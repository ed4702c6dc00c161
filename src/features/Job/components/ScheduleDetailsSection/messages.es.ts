const details = "features.Job.components.ScheduleDateDetails";
const card = "features.Job.components.VisitsCard";

export default {
	"features.Job.scheduleHeading": "Horario",
	[`${details}.unscheduled`]: "Este trabajo no se ha programado",
	[`${details}.repeating`]: "Se repite",
	[`${details}.starts`]: "Fecha de inicio",
	[`${details}.arrivalWindow`]: "Franja de llegada",
	[`${card}.visitsCardA11YLabel`]: "Visitas",
	[`${card}.visitsCardTitleA11YLabel`]: "Visitas",
	[`${card}.visitsViewAllButtonLabel`]: "Ver todas",
};
