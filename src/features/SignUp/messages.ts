export const messages = {
	signUpSubHeader: {
		id: "features.SignUp.views.SignUpView.signUpSubHeader",
		defaultMessage: "Step 1 of 3",
	},
	signUpHeader: {
		id: "features.SignUp.views.SignUpView.signUpHeader",
		defaultMessage: "Create an account",
	},
	formSubmitButtonLabel: {
		id: "features.SignUp.views.SignUpView.formSubmitButtonLabel",
		defaultMessage: "Continue",
	},
	signUpErrorDefault: {
		id: "features.SignUp.views.SignUpView.signUpErrorDefault",
		defaultMessage: "Sign up failed.",
	},
	networkError: {
		id: "features.SignUp.views.SignUpView.networkError",
		defaultMessage: "An error has occurred, please try again later",
	},
	inputCompanyName: {
		id: "features.SignUp.views.SignUpView.components.SignUpFormContent.inputCompanyName",
		defaultMessage: "Company name",
	},
	companyNameRequired: {
		id: "features.SignUp.views.SignUpView.components.SignUpFormContent.companyNameRequired",
		defaultMessage: "Enter your company name",
	},
	loginText: {
		id: "features.SignUp.views.SignUpView.components.SignUpFooter.loginText",
		defaultMessage: "Already have an account? ",
	},
	loginCTA: {
		id: "features.SignUp.views.SignUpView.components.SignUpFooter.loginCTA",
		defaultMessage: "Log in",
	},
	auth0LoginText: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.loginText",
		defaultMessage: "Already have an account? ",
	},
	auth0LoginCTA: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.loginCTA",
		defaultMessage: "Log in",
	},
	orText: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.orText",
		defaultMessage: "OR",
	},
	auth0FormSubmitButtonLabel: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.formSubmitButtonLabel",
		defaultMessage: "Continue",
	},
	googleSignUpLabel: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.googleSignUpLabel",
		defaultMessage: "Continue with Google",
	},
	appleSignUpLabel: {
		id: "features.SignUp.views.SignUpView.components.Auth0SignUpFooter.appleSignUpLabel",
		defaultMessage: "Continue with Apple",
	},
};
