const label = "components.VisitStatusChips.statusLabel";

export default {
	[`${label}All`]: "Todas",
	[`${label}Today`]: "Hoy",
	[`${label}Late`]: "Atrasadas",
	[`${label}Completed`]: "Completadas",
	[`${label}Unscheduled`]: "Sin programar",
	[`${label}Upcoming`]: "Próximas",
	[`${label}AccessibilityLabelAll`]: "Todas las visitas",
	[`${label}AccessibilityLabelToday`]: "Visitas de hoy",
	[`${label}AccessibilityLabelLate`]: "Visitas atrasadas",
	[`${label}AccessibilityLabelCompleted`]: "Visitas completadas",
	[`${label}AccessibilityLabelUnscheduled`]: "Visitas sin programar",
	[`${label}AccessibilityLabelUpcoming`]: "Próximas visitas",
};
