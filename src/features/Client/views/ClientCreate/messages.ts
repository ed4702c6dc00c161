const id = "features.Client.views.ClientCreate" as const;

export const messages = {
	clientCreate: { id: `${id}.clientCreate`, defaultMessage: "New client" },
	billingCardTitle: { id: `${id}.billingCardTitle`, defaultMessage: "Billing address" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Client can't be saved. The following changes need to be made:",
	},
	firstNameRequired: {
		id: "features.Experiment.POS.components.Clients.ClientCreate.firstNameRequired",
		defaultMessage: "First name is required",
	},
	save: { id: `${id}.save`, defaultMessage: "Save" },
};
