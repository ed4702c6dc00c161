/*
 * Defines the texts of the card details step with their English defaults. The components pass
 * these descriptors to `formatMessage`, which uses the id to find a translation.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The Spanish texts repeat this prefix, so both must change together.
 */
const id = "features.MoneyManagement.views.IssueCard.components.CardDetailsForm";

/**
 * Property names and ids can differ: `controlsTitle` has the id ending in "FormContent.title".
 * `satisfies` checks the descriptors but keeps the exact keys, so a misspelled key doesn't
 * compile.
 */
export const messages = {
	backButtonLabel: { id: `${id}.backButtonLabel`, defaultMessage: "Back" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Continue" },
	modalTitle: { id: `${id}.modalTitle`, defaultMessage: "Card Details" },
	formHeading: { id: `${id}.components.FormContent.formHeading`, defaultMessage: "Physical Card" },
	controlsTitle: { id: `${id}.components.FormContent.title`, defaultMessage: "ATM controls" },
	atmWithdrawalAmountSupportingText: {
		id: `${id}.components.FormContent.atmWithdrawalAmountSupportingText`,
		defaultMessage: "Limit is inclusive of any fees charged by the ATM.",
	},
	shippingAddressHeading: {
		id: `${id}.components.FormContent.shippingAddressHeading`,
		defaultMessage: "Shipping address",
	},
	shippingAddressPlaceholder: {
		id: `${id}.components.FormContent.shippingAddressPlaceholder`,
		defaultMessage: "Shipping address",
	},
	spendingControlsTitle: {
		id: `${id}.components.FormContent.components.SpendingControls.title`,
		defaultMessage: "Spending controls",
	},
} satisfies Record<string, MessageDescriptor>;
