/*
 * Supplies the English texts for the screen that shows a card payment and offers a demo.
 */
import type { MessageDescriptor } from "react-intl";

const step = "features.SetupWizard.views.POSHowItWorks.SetupWizard.POSHowItWorks" as const;

/**
 * The fee is plain text, not a formatted value, so a new rate has to be written into each language
 * by hand.
 */
export const messages = {
	headingText: {
		id: `${step}.headingText`,
		defaultMessage: "See how easy it is to get paid with a demo",
	},
	descriptionText: {
		id: `${step}.descriptionText`,
		defaultMessage: "2.7% + 30¢ fee is charged per transaction.",
	},
	buttonLabel: { id: `${step}.buttonLabel`, defaultMessage: "Try a Demo" },
	learnMoreButtonLabel: { id: `${step}.learnMoreButtonLabel`, defaultMessage: "Learn more" },
	filmA11yLabel: {
		id: `${step}.filmA11yLabel`,
		defaultMessage: "A client pays by holding a card to your phone",
	},
} satisfies Record<string, MessageDescriptor>;
