const prompt = "features.Visit.views.VisitView.components.JobFormIncomplete";
const card = "features.JobForm.components.JobFormsCard";

export default {
	[`${prompt}.jobFormIncompleteTitle`]: "Falta completar un formulario de trabajo",
	[`${prompt}.multipleJobFormsIncompleteTitle`]: "Faltan formularios de trabajo por completar",
	[`${prompt}.beforeYouGo`]:
		"Antes de irte, quizá debas completar algunos datos del formulario de trabajo:",
	[`${prompt}.beforeYouGoMultiple`]:
		"Antes de irte, quizá debas completar algunos datos de los formularios de trabajo:",
	[`${prompt}.completeVisit`]: "Completar visita",
	[`${card}.completedRequiredQuestions`]:
		"{answeredRequiredFields}/{totalRequiredFields} campos obligatorios completados",
	[`${card}.lastUpdatedBy`]: "Actualizado el {date} {time} por {username}",
	[`${card}.lastUpdated`]: "Actualizado el {date} {time}",
	[`${card}.notFilled`]: "Sin llenar",
};
