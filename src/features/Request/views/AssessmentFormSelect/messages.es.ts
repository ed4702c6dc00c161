const id = "features.Request.views.AssessmentFormSelect";

export default {
	[`${id}.AssessmentFormSelectTitle`]: "Formularios",
	[`${id}.assessmentFormRemovalWarning`]:
		"Los formularios que quites ya no formarán parte de la evaluación",
	[`${id}.AssessmentFormSelectSaveButtonLabel`]: "Guardar formularios",
};
