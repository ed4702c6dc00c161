const id = "features.Property.views.PropertyUpsert" as const;

export const messages = {
	PropertyCreate: { id: `${id}.PropertyCreate`, defaultMessage: "Add property" },
	PropertyEdit: { id: `${id}.PropertyEdit`, defaultMessage: "Edit property" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Property cannot be saved. The following changes need to be made:",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Property" },
};
