const id = "features.Visit.views.VisitEditInstructions" as const;

export const messages = {
	addInstructions: { id: `${id}.addInstructions`, defaultMessage: "Add instructions" },
	editInstructions: { id: `${id}.editInstructions`, defaultMessage: "Edit instructions" },
	instructions: { id: `${id}.instructions`, defaultMessage: "Instructions" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Visit can't be saved. The following changes need to be made:",
	},
};
