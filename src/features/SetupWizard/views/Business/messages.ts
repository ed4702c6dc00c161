import type { MessageDescriptor } from "react-intl";

export const messages = {
	headingText: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.headingText",
		defaultMessage: "Your business at a glance",
	},
	subheadingText: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.subheadingText",
		defaultMessage:
			"We’ll use this information to suggest the right tools and workflows for your team.",
	},
	companySizePlaceholder: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySizePlaceholder",
		defaultMessage: "How many people work at your company (including you)?",
	},
	companyAgePlaceholder: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAgePlaceholderLabel",
		defaultMessage: "How many years have you been in business?",
	},
	companySizeJustMe: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySizeJustMe",
		defaultMessage: "Just me",
	},
	companySize2To3People: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySize2To3People",
		defaultMessage: "2-3 people",
	},
	companySize4To10People: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySize4To10People",
		defaultMessage: "4-10 people",
	},
	companySize11To19People: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySize11To19People",
		defaultMessage: "11-19 people",
	},
	companySize20PlusPeople: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companySize20PlusPeople",
		defaultMessage: "20+ people",
	},
	companyAgeLessThan1Year: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAgeLessThan1Year",
		defaultMessage: "Less than 1 year",
	},
	companyAge1To2Years: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAge1To2Years",
		defaultMessage: "1-2 years",
	},
	companyAge3To5Years: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAge3To5Years",
		defaultMessage: "3-5 years",
	},
	companyAge6To10Years: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAge6To10Years",
		defaultMessage: "6-10 years",
	},
	companyAge10PlusYears: {
		id: "features.SetupWizard.views.Business.SetupWizard.Business.companyAge10PlusYears",
		defaultMessage: "10+ years",
	},
} satisfies Record<string, MessageDescriptor>;
