/*
 * Holds the descriptors that the benefits slides pass to formatMessage. The id finds the
 * translated text, for example in messages.es.ts, and defaultMessage is the English text to fall
 * back on. Changing an id here without changing the same key in the translations separates the
 * two.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The satisfies clause checks that the entries are descriptors but keeps their exact names, so a
 * misspelt messages.nextButon fails to compile. With a plain Record annotation any name would be
 * accepted and give a descriptor that may not exist.
 */
export const messages = {
	welcomeTitle: {
		id: "features.Onboarding.views.BenefitsFlow.welcomeTitle",
		defaultMessage: "Welcome to Brisko, {firstName}",
	},
	manageYourBusinessTitle: {
		id: "features.Onboarding.views.BenefitsFlow.manageYourBusinessTitle",
		defaultMessage: "Manage your business\non-the-go",
	},
	manageYourBusinessDescription: {
		id: "features.Onboarding.views.BenefitsFlow.manageYourBusinessDescription",
		defaultMessage:
			"Quickly create quotes and invoices,\ncapture details on-site, monitor your business,\nand get paid - all in the Brisko app.",
	},
	cutAdminWorkTitle: {
		id: "features.Onboarding.views.BenefitsFlow.cutAdminWorkTitle",
		defaultMessage: "Cut down on admin work",
	},
	cutAdminWorkDescription: {
		id: "features.Onboarding.views.BenefitsFlow.cutAdminWorkDescription",
		defaultMessage:
			"Reclaim your time with automated\ntexts & emails, client reminders, and\nquote & invoice follow-ups.",
	},
	winWorkTitle: {
		id: "features.Onboarding.views.BenefitsFlow.winWorkTitle",
		defaultMessage: "Win more work",
	},
	winWorkDescription: {
		id: "features.Onboarding.views.BenefitsFlow.winWorkDescription",
		defaultMessage:
			"Impress your clients with online booking,\nprofessional quotes, and automated\nclient prompts for reviews and referrals.",
	},
	nextButton: { id: "features.Onboarding.views.BenefitsFlow.nextButton", defaultMessage: "Next" },
	finishButton: {
		id: "features.Onboarding.views.BenefitsFlow.finishButton",
		defaultMessage: "Get started",
	},
} satisfies Record<string, MessageDescriptor>;
