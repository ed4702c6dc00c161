import type { MessageDescriptor } from "react-intl";

export const messages = {
	headingText: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.headingText",
		defaultMessage: "Let's fine-tune your Brisko experience",
	},
	subheadingText: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.subheadingText",
		defaultMessage:
			"We use this to ensure the tools within scheduling, invoicing, and client management fit your business.",
	},
	companyRevenuePlaceholder: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.businessRevenuePlaceholderLabel",
		defaultMessage: "What's your estimated revenue for this year?",
	},
	companyRevenue0To50K: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue0To50K",
		defaultMessage: "$0 - $50K",
	},
	companyRevenue50To150K: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue50To150K",
		defaultMessage: "$50K - $150K",
	},
	companyRevenue150To500K: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue150To500K",
		defaultMessage: "$150K - $500K",
	},
	companyRevenue500KTo2M: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue500KTo2M",
		defaultMessage: "$500K - $2M",
	},
	companyRevenue2MPlus: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue2MPlus",
		defaultMessage: "$2M+",
	},
	companyRevenuePreferNotToSay: {
		id: "features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenuePreferNotToSay",
		defaultMessage: "I'd prefer not to say",
	},
} satisfies Record<string, MessageDescriptor>;
