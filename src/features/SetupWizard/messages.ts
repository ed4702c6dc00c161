import type { MessageDescriptor } from "react-intl";

/** Texts of several steps. */
export const messages = {
	nextButtonLabel: {
		id: "features.SetupWizard.SetupWizard.nextButtonLabel",
		defaultMessage: "Next",
	},
	serverValidationError: {
		id: "features.SetupWizard.SetupWizard.serverValidationError",
		defaultMessage: "Unable to proceed.",
	},
	industrySelectionHeading: {
		id: "features.SetupWizard.industrySelectionHeading",
		defaultMessage: "Select an industry",
	},
} satisfies Record<string, MessageDescriptor>;
