const id = "features.Visit.views.VisitEditInstructions" as const;

export const messages = {
	addInstructions: { id: `${id}.addInstructions`, defaultMessage: "Add instructions" },
	editInstructions: { id: `${id}.editInstructions`, defaultMessage: "Edit instructions" },
	instructions: { id: `${id}.instructions`, defaultMessage: "Instructions" },
	thisVisitOnly: {
		id: `${id}.thisVisitOnly`,
		defaultMessage: "Changes will update instructions for this visit only",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Visit can't be saved. The following changes need to be made:",
	},
};
