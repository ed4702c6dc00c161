const id = "features.Client.views.ClientEdit.views.ClientContactDetailsEdit" as const;

export const messages = {
	clientContactDetailsEditHeader: {
		id: `${id}.clientContactDetailsEditHeader`,
		defaultMessage: "Edit contact details",
	},
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Contact details cannot be saved. The following changes need to be made:",
	},
};
