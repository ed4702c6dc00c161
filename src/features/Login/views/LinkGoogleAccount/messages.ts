export const messages = {
	googleBriskoImage: {
		id: "features.Login.views.LinkGoogleAccount.googleBriskoImage",
		defaultMessage: "Google Brisko image",
	},
	textAlmostDone: {
		id: "features.Login.views.LinkGoogleAccount.textAlmostDone",
		defaultMessage: "You're almost done",
	},
	textFinishLinking: {
		id: "features.Login.views.LinkGoogleAccount.textFinishLinking",
		defaultMessage: "Finish linking your Google and Brisko accounts by logging in below.",
	},
	linkAccountsButton: {
		id: "features.Login.views.LinkGoogleAccount.linkAccountsButton",
		defaultMessage: "Link Accounts",
	},
	serverValidationError: {
		id: "features.Login.views.LinkGoogleAccount.serverValidationError",
		defaultMessage: "Linking your Google Account failed.",
	},
	networkError: {
		id: "features.Login.views.LinkGoogleAccount.networkError",
		defaultMessage: "An error has occurred, please try again later",
	},
	signUpTextLabel: {
		id: "features.Login.views.LinkGoogleAccount.components.LinkGoogleAccountFooter.signUpTextLabel",
		defaultMessage: "Don't have an account? ",
	},
	signUpLabel: {
		id: "features.Login.views.LinkGoogleAccount.components.LinkGoogleAccountFooter.signUpLabel",
		defaultMessage: "Sign up",
	},
};
