export const messages = {
	loginHeader: { id: "features.Login.views.LoginView.loginHeader", defaultMessage: "Log in" },
	serverValidationError: {
		id: "features.Login.views.LoginView.serverValidationError",
		defaultMessage: "Sign in failed.",
	},
	formSubmitButtonLabel: {
		id: "features.Login.views.LoginView.formSubmitButtonLabel",
		defaultMessage: "Log In",
	},
	loadingItem: { id: "features.Login.views.LoginView.loadingItem", defaultMessage: "Loading" },
	networkError: {
		id: "features.Login.views.LoginView.networkError",
		defaultMessage: "An error has occurred, please try again later",
	},
	inviteAccepted: {
		id: "features.Login.views.LoginView.inviteAccepted",
		defaultMessage:
			"This invite has already been accepted. If you have not accepted your invite, contact your admin.",
	},
	googleLoginFailed: {
		id: "features.Login.hooks.googleLoginFailed",
		defaultMessage: "Log In With Google Failed. Please try again later.",
	},
	signUpLabel: {
		id: "features.Login.views.LoginView.components.LoginFooter.signUpLabel",
		defaultMessage: "Sign up",
	},
	signUpTextLabel: {
		id: "features.Login.views.LoginView.components.LoginFooter.signUpTextLabel",
		defaultMessage: "Don't have an account? ",
	},
	logInWithGoogleLabel: {
		id: "features.Login.views.LoginView.components.LoginFooter.logInWithGoogleLabel",
		defaultMessage: "Log In With Google",
	},
	forgotPasswordLabel: {
		id: "features.Login.components.CredentialsFormContent.forgotPasswordLabel",
		defaultMessage: "Forgot password?",
	},
};
