const id = "features.BriskoPayments.views.ManualConnection";

export const messages = {
	title: {
		id: `${id}.title`,
		defaultMessage: "Add your bank details",
	},
	subtitle: {
		id: `${id}.subtitle`,
		defaultMessage:
			"Your payouts go to this account. You can find its numbers on a check or in your bank's app.",
	},
	saveButtonLabel: {
		id: `${id}.saveButtonLabel`,
		defaultMessage: "Save",
	},
	defaultError: {
		id: `${id}.defaultError`,
		defaultMessage: "Your bank account could not be connected. Check the details and try again.",
	},
	accountHolderNameAccessibilityLabel: {
		id: `${id}.accountHolderNameAccessibilityLabel`,
		defaultMessage: "Account holder name",
	},
	accountHolderNamePlaceholder: {
		id: `${id}.accountHolderNamePlaceholder`,
		defaultMessage: "Account holder name",
	},
	accountHolderNameRequiredInlineError: {
		id: `${id}.accountHolderNameRequiredInlineError`,
		defaultMessage: "Enter the name of the account holder",
	},
	routingNumberAccessibilityLabel: {
		id: `${id}.routingNumberAccessibilityLabel`,
		defaultMessage: "Routing number",
	},
	routingNumberPlaceholder: {
		id: `${id}.routingNumberPlaceholder`,
		defaultMessage: "Routing number",
	},
	routingNumberRequiredInlineError: {
		id: `${id}.routingNumberRequiredInlineError`,
		defaultMessage: "Enter the routing number",
	},
	routingNumberInvalid: {
		id: `${id}.routingNumberInvalid`,
		defaultMessage: "A routing number has 9 digits",
	},
	transitAndInstitutionNumberAccessibilityLabel: {
		id: `${id}.transitAndInstitutionNumberAccessibilityLabel`,
		defaultMessage: "Transit and institution number",
	},
	transitAndInstitutionNumberPlaceholder: {
		id: `${id}.transitAndInstitutionNumberPlaceholder`,
		defaultMessage: "Transit and institution number",
	},
	transitAndInstitutionNumberRequiredInlineError: {
		id: `${id}.transitAndInstitutionNumberRequiredInlineError`,
		defaultMessage: "Enter the transit and institution number",
	},
	transitAndInstitutionNumberInvalid: {
		id: `${id}.transitAndInstitutionNumberInvalid`,
		defaultMessage: "Together the two numbers have 8 digits: 5 for the branch, 3 for the bank",
	},
	accountNumberAccessibilityLabel: {
		id: `${id}.accountNumberAccessibilityLabel`,
		defaultMessage: "Account number",
	},
	accountNumberPlaceholder: {
		id: `${id}.accountNumberPlaceholder`,
		defaultMessage: "Account number",
	},
	accountNumberRequiredInlineError: {
		id: `${id}.accountNumberRequiredInlineError`,
		defaultMessage: "Enter the account number",
	},
	accountNumberInvalid: {
		id: `${id}.accountNumberInvalid`,
		defaultMessage: "An account number has 4 to 17 digits",
	},
	confirmAccountNumberAccessibilityLabel: {
		id: `${id}.confirmAccountNumberAccessibilityLabel`,
		defaultMessage: "Confirm account number",
	},
	confirmAccountNumberPlaceholder: {
		id: `${id}.confirmAccountNumberPlaceholder`,
		defaultMessage: "Confirm account number",
	},
	confirmAccountNumberRequiredInlineError: {
		id: `${id}.confirmAccountNumberRequiredInlineError`,
		defaultMessage: "Enter the account number again",
	},
	confirmAccountNumberInvalid: {
		id: `${id}.confirmAccountNumberInvalid`,
		defaultMessage: "The account numbers don't match",
	},
};
