const id = "features.Visit.views.VisitCreate" as const;
const details = `${id}.components.NewVisitDetailsCard` as const;

export const messages = {
	visitCreate: { id: `${id}.visitCreate`, defaultMessage: "New visit" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Form can't be saved.",
	},
	saveButtonLabel: { id: `${id}.instructionsSaveButtonLabel`, defaultMessage: "Save Visit" },
	onePrice: { id: `${id}.onePrice`, defaultMessage: "One price for all visits of this job" },
	scheduleSectionLabel: { id: `${id}.scheduleSectionLabel`, defaultMessage: "Schedule" },
	visitTitlePlaceholder: { id: `${details}.visitTitlePlaceholder`, defaultMessage: "Visit title" },
	visitInstructionsPlaceholder: {
		id: `${details}.visitInstructionsPlaceholder`,
		defaultMessage: "Instructions",
	},
};
