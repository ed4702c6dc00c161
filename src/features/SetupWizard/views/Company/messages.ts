/*
 * Supplies the English texts and message ids for the wizard step that asks for a company's name
 * and industry. The view formats them through react-intl, which looks up the id and falls back to
 * `defaultMessage`.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * `satisfies` checks the shape of each entry but keeps the exact keys, so a misspelled
 * `messages.…` doesn't compile.
 */
export const messages = {
	headingText: {
		id: "features.SetupWizard.views.Company.SetupWizard.Company.headingText",
		defaultMessage: "Tell us about your business",
	},
	subheadingText: {
		id: "features.SetupWizard.views.Company.SetupWizard.Company.subheadingText",
		defaultMessage:
			"Personalize Brisko with features that are specifically designed for businesses just like yours.",
	},
	inputCompanyName: {
		id: "features.SetupWizard.views.Company.SetupWizard.Company.inputCompanyName",
		defaultMessage: "Company name",
	},
	companyNameRequired: {
		id: "features.SetupWizard.views.Company.SetupWizard.Company.companyNameRequired",
		defaultMessage: "Enter your company name",
	},
	companyIndustryPlaceholderLabel: {
		id: "features.SetupWizard.views.Company.SetupWizard.Company.companyIndustryPlaceholderLabel",
		defaultMessage: "Select your industry",
	},
} satisfies Record<string, MessageDescriptor>;
