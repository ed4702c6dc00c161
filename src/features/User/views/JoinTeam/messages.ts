import type { MessageDescriptor } from "react-intl";

export const messages = {
	continue: { id: "features.User.views.JoinTeam.continue", defaultMessage: "Continue" },
	serverValidationError: {
		id: "features.User.views.JoinTeam.serverValidationError",
		defaultMessage: "An error has occurred:",
	},
	forcedLogout: {
		id: "features.User.views.JoinTeam.forcedLogout",
		defaultMessage: "You’ve been logged out of your other account to accept a new invitation.",
	},
	additionalTOSText: { id: "features.User.views.JoinTeam.additionalTOSText", defaultMessage: " " },
	noInvitation: {
		id: "features.User.views.JoinTeam.noInvitation",
		defaultMessage: "Don't have an invitation? Request one from your admin.",
	},
	noEmailAddress: {
		id: "features.User.views.JoinTeam.noEmailAddress",
		defaultMessage:
			"Your invitation still needs your email address. Ask your admin to add it, then try again.",
	},
	greetings: {
		id: "features.User.views.JoinTeam.components.ProfileHeading.greetings",
		defaultMessage: "Hi {name}",
	},
	info: {
		id: "features.User.views.JoinTeam.components.ProfileHeading.info",
		defaultMessage: "you've been added to the {company} team",
	},
	infoNoCompany: {
		id: "features.User.views.JoinTeam.components.ProfileHeading.infoNoCompany",
		defaultMessage: "you've been added to the team",
	},
	instruction: {
		id: "features.User.views.JoinTeam.components.ProfileHeading.instruction",
		defaultMessage: "Complete your profile below",
	},
} satisfies Record<string, MessageDescriptor>;
