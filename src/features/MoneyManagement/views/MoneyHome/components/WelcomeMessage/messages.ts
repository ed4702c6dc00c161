import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyHome.components.WelcomeMessage";

export const messages = {
	welcomeHeader: { id: `${id}.welcomeHeader`, defaultMessage: "Welcome to Brisko Money" },
	welcomeSubHeader: {
		id: `${id}.welcomeSubHeader`,
		defaultMessage: "Your account is now active and your card is on the way",
	},
	buttonLabel: { id: `${id}.buttonLabel`, defaultMessage: "Got it" },
} satisfies Record<string, MessageDescriptor>;
