/**
 * Spanish text for the assessment details messages; each key must equal a descriptor id in
 * messages.ts.
 */
const id = "features.Request.components.AssessmentDetails";

export default {
	[`${id}.assessmentDetailsTitle`]: "Datos de la evaluación",
	[`${id}.scheduleAssessmentCardTitle`]: "Horario",
	[`${id}.assignedTeamCardTitle`]: "Equipo asignado",
	[`${id}.assessmentUnscheduled`]: "Sin programar",
	[`${id}.customForms`]: "Formularios",
};
