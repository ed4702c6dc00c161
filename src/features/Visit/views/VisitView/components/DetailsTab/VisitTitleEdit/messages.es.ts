const id =
	"features.Visit.views.VisitView.components.DetailsTab.components.VisitTitleEdit" as const;

export default {
	[`${id}.visitTitleEdit`]: "Título de la visita",
	[`${id}.placeholder`]: "Título de la visita",
	[`${id}.serverValidationError`]: "Para guardar hay que hacer los siguientes cambios:",
};
