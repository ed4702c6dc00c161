export const messages = {
	UserCreate: { id: "features.User.views.UserCreate.UserCreate", defaultMessage: "Add new user" },
	serverValidationError: {
		id: "features.User.views.UserCreate.serverValidationError",
		defaultMessage: "User can't be saved. The following changes need to be made:",
	},
	saveButtonLabel: {
		id: "features.User.views.UserCreate.saveButtonLabel",
		defaultMessage: "Send Invitation",
	},
};
