import type { MessageDescriptor } from "react-intl";

export const messages = {
	successHeader: {
		id: "features.User.views.JoinTeam.components.WelcomePrompt.successHeader",
		defaultMessage: "You're all set, {name}!",
	},
	successSubHeader: {
		id: "features.User.views.JoinTeam.components.WelcomePrompt.successSubHeader",
		defaultMessage: "Let Brisko keep you organized",
	},
	getStarted: {
		id: "features.User.views.JoinTeam.components.WelcomePrompt.getStarted",
		defaultMessage: "Get Started",
	},
} satisfies Record<string, MessageDescriptor>;
