const id = "features.Request.components.AssessmentEdit";

export default {
	[`${id}.AssessmentInstructionsAdd`]: "Agregar instrucciones",
	[`${id}.AssessmentInstructionsEdit`]: "Editar instrucciones",
	[`${id}.saveButtonLabel`]: "Guardar evaluación",
	[`${id}.saveInstructionsButtonLabel`]: "Guardar instrucciones",
	[`${id}.saveScheduleButtonLabel`]: "Guardar horario",
	[`${id}.scheduleAssessment`]: "Evaluación en el lugar",
	[`${id}.assessmentScheduleEdit`]: "Editar horario",
	[`${id}.serverValidationError`]:
		"No se puede guardar la evaluación. Hay que cambiar lo siguiente:",
	[`${id}.scheduleSectionTitle`]: "Horario",
	[`${id}.assessmentCustomFormsCardTitle`]: "Formularios",
	[`${id}.deleteAssessment`]: "Eliminar evaluación",
	[`${id}.deleteAssessmentTitle`]: "¿Eliminar la evaluación?",
	[`${id}.deleteAssessmentMessage`]: "Se eliminarán sus instrucciones y su horario.",
	[`${id}.deleteConfirmButton`]: "Eliminar",
	[`${id}.deleteCancelButton`]: "Cancelar",
	[`${id}.components.AssessmentEditInstructions.instructionsPlaceholder`]: "Instrucciones",
	[`${id}.thereIsOne`]: "Otra persona ya planificó una evaluación para esta solicitud.",
	[`${id}.assessmentDeleted`]: "Evaluación eliminada",
	[`${id}.deletionError`]: "No se eliminó la evaluación",
};
