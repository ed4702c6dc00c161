/*
 * Supplies the English texts for the short profile step: its heading, placeholders, button label
 * and one error.
 */
import type { MessageDescriptor } from "react-intl";

const step = "features.SetupWizard.views.POSProfile.SetupWizard.POSProfile" as const;

/**
 * `businessNameInvalid` is returned by the view's own validation. The placeholder is what tells
 * the user that the business name may be left out.
 */
export const messages = {
	headingText: { id: `${step}.headingText`, defaultMessage: "Just a few questions:" },
	namePlaceholder: { id: `${step}.namePlaceholder`, defaultMessage: "Contact name" },
	businessNamePlaceholder: {
		id: `${step}.businessNamePlaceholder`,
		defaultMessage: "Business name (optional)",
	},
	industryPlaceholder: { id: `${step}.industryPlaceholder`, defaultMessage: "Select an industry" },
	continueButtonLabel: { id: `${step}.continueButtonLabel`, defaultMessage: "Continue" },
	businessNameInvalid: {
		id: `${step}.businessNameInvalid`,
		defaultMessage: "Enter a valid business name",
	},
} satisfies Record<string, MessageDescriptor>;
