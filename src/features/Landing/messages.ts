export const messages = {
	briskoDescription: {
		id: "features.Landing.views.briskoDescription",
		defaultMessage: "Over 200,000 home service pros in 50+ industries trust Brisko",
	},
	signUpLabel: {
		id: "features.Landing.components.LandingButtons.signUpLabel",
		defaultMessage: "Sign Up Free",
	},
	logInLabel: {
		id: "features.Landing.components.LandingButtons.logInLabel",
		defaultMessage: "Log In",
	},
	logInAccessibilityLabel: {
		id: "features.Landing.components.LandingButtons.LoginDefaultAccessibilityLabel",
		defaultMessage: "Login",
	},
	joinTeamLabel: {
		id: "features.Landing.components.LandingButtons.joinTeamLabel",
		defaultMessage: "Joining a Team?",
	},
	joinTeamOverlayTitle: {
		id: "features.Landing.components.JoinTeamOverlay.joinTeamOverlayTitle",
		defaultMessage: "Joining a team",
	},
	joinTeamCopyDescription: {
		id: "features.Landing.components.JoinTeamOverlay.joinTeamCopyDescription",
		defaultMessage: "If you're a team member, your company will send you an invitation to join.",
	},
	joinTeamCopyCTA: {
		id: "features.Landing.components.JoinTeamOverlay.joinTeamCopyCTA",
		defaultMessage: "Don't have an invitation? Request one from your admin.",
	},
	joinTeamConfirmLabel: {
		id: "features.Landing.components.JoinTeamOverlay.joinTeamConfirmLabel",
		defaultMessage: "Got it",
	},
};
