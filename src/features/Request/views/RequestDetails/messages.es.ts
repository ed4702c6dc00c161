const id = "components.RequestDetailsCard.components.RequestDetails";

export default {
	[`${id}.requestDetailsModalTitle`]: "Solicitud",
	[`${id}.requestDetailHeadingTitleLabel`]: "Título de la solicitud",
	[`${id}.components.AssessmentFields.assessment`]: "Evaluación",
	[`${id}.components.AssessmentFields.assessmentInstructions`]: "Instrucciones",
	[`${id}.components.AssessmentFields.assessmentSchedule`]: "Horario de la evaluación",
	[`${id}.components.AssessmentFields.assessmentUnscheduled`]: "Sin programar",
	[`${id}.components.AssessmentFields.assessmentAssignedTeam`]: "Equipo",
};
