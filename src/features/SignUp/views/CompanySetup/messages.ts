const id = "features.SignUp.views.CompanySetup" as const;
const content = `${id}.components.CompanySetupFormContent` as const;

export const messages = {
	formSubmitButtonLabel: { id: `${id}.formSubmitButtonLabel`, defaultMessage: "Next" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Company profile cannot be saved.",
	},
	stepTwoLabel: { id: `${content}.stepTwoLabel`, defaultMessage: "Step 2 of 3" },
	setUpCompanyTitle: {
		id: `${content}.setUpCompanyTitle`,
		defaultMessage: "Set up your company",
	},
	phoneNumberLabel: { id: `${content}.phoneNumberLabel`, defaultMessage: "Phone number" },
	smsMarketingDescription: {
		id: `${content}.smsMarketingDescription`,
		defaultMessage:
			"I would like to receive SMS marketing notifications from Brisko. You can unsubscribe at any time. For more details, review our ",
	},
	privacyPolicyLabel: { id: `${content}.privacyPolicyLabel`, defaultMessage: "Privacy Policy." },
	companyIndustryLabel: {
		id: `${content}.companyIndustryLabel`,
		defaultMessage: "Company industry",
	},
	companyIndustryPlaceholderLabel: {
		id: `${content}.companyIndustryPlaceholderLabel`,
		defaultMessage: "Select your industry",
	},
	companySizeLabel: { id: `${content}.companySizeLabel`, defaultMessage: "Company size" },
	companySizePlaceholderLabel: {
		id: `${content}.companySizePlaceholderLabel`,
		defaultMessage: "Select your size",
	},
	businessRevenueLabel: {
		id: `${content}.businessRevenueLabel`,
		defaultMessage: "What's your estimated annual revenue?",
	},
	businessRevenuePlaceholderLabel: {
		id: `${content}.businessRevenuePlaceholderLabel`,
		defaultMessage: "Select option",
	},
	hearAboutBriskoLabel: {
		id: `${content}.hearAboutBriskoLabel`,
		defaultMessage: "How did you hear about Brisko?",
	},
};
