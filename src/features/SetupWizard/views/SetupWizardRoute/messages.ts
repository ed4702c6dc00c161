import type { MessageDescriptor } from "react-intl";

export const messages = {
	needsNetwork: {
		id: "features.SetupWizard.views.SetupWizardRoute.needsNetwork",
		defaultMessage:
			"Setting up Brisko needs the internet. You’ll go on where you left off as soon as it’s back.",
	},
} satisfies Record<string, MessageDescriptor>;
