const id = "features.Quote.QuoteChoiceSets" as const;
const view = `${id}.views.quoteChoiceSet` as const;

export const messages = {
	newTitle: { id: `${view}.newTitle`, defaultMessage: "New option set" },
	reviewTitle: { id: `${view}.reviewTitle`, defaultMessage: "Review option set" },
	nameInputPlaceholder: { id: `${view}.nameInputPlaceholder`, defaultMessage: "Option set name" },
	addItemsButton: { id: `${view}.addItemsButton`, defaultMessage: "Add items" },
	namingStepButton: { id: `${view}.namingStepButton`, defaultMessage: "Continue" },
	saveButton: { id: `${view}.saveButton`, defaultMessage: "Add Option Set" },
	addToChoiceSet: { id: `${view}.addToChoiceSet`, defaultMessage: "Continue" },
	minimumOptionError: {
		id: `${view}.minimumOptionError`,
		defaultMessage: "At least 2 line items are required in an option set to save.",
	},
	maximumOptionError: {
		id: `${view}.maximumOptionError`,
		defaultMessage: "You can only add up to 5 items.",
	},
	nameRequiredError: { id: `${view}.nameRequiredError`, defaultMessage: "Name is required" },
	nameMaxLengthError: {
		id: `${view}.nameMaxLengthError`,
		defaultMessage: "Name must be less than 255 characters",
	},
	optionSetListLabel: {
		id: `${id}.views.optionSetListLabel`,
		defaultMessage: "Option set line items",
	},
	optionSetListHint: {
		id: `${id}.views.optionSetListHint`,
		defaultMessage: "Line items in this option set",
	},
	preSelected: { id: `${id}.preSelected`, defaultMessage: "Pre-selected" },
	moreActions: { id: `${id}.moreActions`, defaultMessage: "More Actions" },
	removeOption: { id: `${id}.removeOption`, defaultMessage: "Remove line item" },
};
