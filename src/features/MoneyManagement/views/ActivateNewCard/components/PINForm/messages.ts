import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ActivateNewCard.components.PINForm";

export const messages = {
	heading: { id: `${id}.heading`, defaultMessage: "Set your 4 digit PIN" },
	enterPIN: { id: `${id}.enterPIN`, defaultMessage: "Enter PIN" },
	confirmPIN: { id: `${id}.confirmPIN`, defaultMessage: "Confirm PIN" },
	enter4Digits: { id: `${id}.enter4Digits`, defaultMessage: "Enter 4 digits" },
	specialChar: { id: `${id}.specialChar`, defaultMessage: "Remove special character" },
	pinMismatch: { id: `${id}.pinMismatch`, defaultMessage: "PIN does not match" },
	tAndcCopy: {
		id: `${id}.tAndcCopy`,
		defaultMessage: "By activating this card you are agreeing to:",
	},
	stripeESignDisclosure: {
		id: `${id}.stripeESignDisclosure`,
		defaultMessage: "Stripe E-Sign Disclosure",
	},
	celticBankAuthorizedUserTerms: {
		id: `${id}.celticBankAuthorizedUserTerms`,
		defaultMessage: "Authorized User Terms (Celtic Bank)",
	},
	applePayTerms: { id: `${id}.applePayTerms`, defaultMessage: "Apple Pay Terms (Celtic Bank)" },
	and: { id: `${id}.and`, defaultMessage: "{first}, {second}, and {third}" },
	buttonLabel: { id: `${id}.buttonLabel`, defaultMessage: "Activate Card" },
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Something went wrong" },
	invalidCardNumber: { id: `${id}.invalidCardNumber`, defaultMessage: "Invalid card number" },
	genericErrorMessage: { id: `${id}.genericErrorMessage`, defaultMessage: "Please try again" },
} satisfies Record<string, MessageDescriptor>;
