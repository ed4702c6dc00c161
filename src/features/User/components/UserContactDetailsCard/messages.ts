export const messages = {
	name: { id: "features.User.components.UserContactDetailsCard.name", defaultMessage: "Full name" },
	emailAddress: {
		id: "features.User.components.UserContactDetailsCard.emailAddress",
		defaultMessage: "Email address",
	},
	phoneNumber: {
		id: "features.User.components.UserContactDetailsCard.phoneNumber",
		defaultMessage: "Mobile phone number",
	},
	requiredNameInputText: {
		id: "features.User.components.UserContactDetailsCard.requiredNameInputText",
		defaultMessage: "Name cannot be blank",
	},
};
