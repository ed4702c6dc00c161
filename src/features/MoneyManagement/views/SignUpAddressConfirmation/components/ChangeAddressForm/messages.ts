import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.SignUpAddressConfirmation.components.ChangeAddressForm";

export const messages = {
	confirmCardDetailsHeading: {
		id: `${id}.confirmCardDetailsHeading`,
		defaultMessage: "Confirm card details",
	},
	confirmCardDetailsSubHeading: {
		id: `${id}.confirmCardDetailsSubHeading`,
		defaultMessage: "We are getting your card ready to ship. Please confirm your information:",
	},
	shippingAddressPlaceholder: {
		id: `${id}.shippingAddressPlaceholder`,
		defaultMessage: "Shipping address",
	},
	briskoMoneyTermsAndConditions: {
		id: `${id}.briskoMoneyTermsAndConditions`,
		defaultMessage: "By completing your application, you will be agreeing to our ",
	},
	briskoMoneyTermsAndConditionsLinkText: {
		id: `${id}.briskoMoneyTermsAndConditionsLinkText`,
		defaultMessage: "Terms of Service",
	},
	completeFormButtonLabel: { id: `${id}.completeFormButtonLabel`, defaultMessage: "Complete" },
} satisfies Record<string, MessageDescriptor>;
