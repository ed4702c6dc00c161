const view = "features.Job.views.JobEdit";
const details = "features.Job.views.JobEdit.components.JobDetailsEdit";
const instructions = "features.Job.views.JobEdit.components.JobInstructionsEdit";

export default {
	[`${view}.detailSaveButtonLabel`]: "Guardar datos",
	[`${view}.instructionsSaveButtonLabel`]: "Guardar instrucciones",
	[`${details}.jobTitlePlaceholder`]: "Título del trabajo",
	[`${details}.jobNumberPlaceholder`]: "Número de trabajo",
	[`${details}.jobNumberValidation`]: "Hace falta un número de trabajo",
	[`${details}.allowAutomatedReviewsTitle`]: "Pedir una reseña",
	[`${details}.allowReviewRequestDescription`]: "Decide si se piden reseñas al cliente",
	[`${instructions}.jobInstructionsPlaceholder`]: "Instrucciones",
	[`${instructions}.jobInstructionsWarning`]:
		"Los cambios reemplazarán las instrucciones de las visitas sin completar",
};
