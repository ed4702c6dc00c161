const id =
	"features.Visit.views.VisitView.components.DetailsTab.components.VisitTitleEdit" as const;

export const messages = {
	visitTitleEdit: { id: `${id}.visitTitleEdit`, defaultMessage: "Visit title" },
	placeholder: { id: `${id}.placeholder`, defaultMessage: "Visit title" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "To save, the following changes must be made:",
	},
};
