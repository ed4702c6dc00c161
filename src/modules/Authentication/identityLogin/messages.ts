export const messages = {
	loginError: { id: "modules.Authentication.loginError", defaultMessage: "Login Error" },
	invalidLogin: {
		id: "modules.Authentication.invalidLogin",
		defaultMessage: "Invalid username or password.",
	},
	accountBlocked: {
		id: "modules.Authentication.accountBlocked",
		defaultMessage: "Account Blocked",
	},
	somethingWrong: {
		id: "modules.Authentication.somethingWrong",
		defaultMessage: "Something went wrong. Please try again later.",
	},
};
