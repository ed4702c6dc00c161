const id = "features.Client.components.InlineClientCreate" as const;

export const messages = {
	firstNameRequired: {
		id: `${id}.inlineFirstNameRequired`,
		defaultMessage: "First name is required",
	},
	selectExistingClient: {
		id: `${id}.inlineSelectExistingClient`,
		defaultMessage: "Select Existing Client",
	},
	addressRequired: { id: `${id}.inlineAddressRequired`, defaultMessage: "Address is required" },
};
