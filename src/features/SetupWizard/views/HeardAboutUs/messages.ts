/*
 * Supplies the English texts for the optional question of how the owner heard of Brisko.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The question and the thanks are separate messages because the view passes them to the heading as
 * two entries of `texts`, in that order.
 */
export const messages = {
	headingText: {
		id: "features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.headingText",
		defaultMessage: "We’d love to know...",
	},
	subheadingText1: {
		id: "features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.subheadingText1",
		defaultMessage: "How did you hear about Brisko?",
	},
	subheadingText2: {
		id: "features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.subheadingText2",
		defaultMessage:
			"Your feedback helps us improve and reach more businesses like yours. Thanks for sharing!",
	},
	heardAboutBriskoPlaceholder: {
		id: "features.SetupWizard.views.HeardAboutUs.SetupWizard.HeardAboutUs.heardAboutBriskoPlaceholder",
		defaultMessage: "Let us know",
	},
} satisfies Record<string, MessageDescriptor>;
