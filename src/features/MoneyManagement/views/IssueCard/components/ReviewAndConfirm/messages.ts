import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.IssueCard.components.ReviewAndConfirm";

export const messages = {
	modalTitle: { id: `${id}.modalTitle`, defaultMessage: "Confirm Details" },
	legalNameTitle: { id: `${id}.legalNameTitle`, defaultMessage: "Legal name" },
	nameOnCardTitle: { id: `${id}.nameOnCardTitle`, defaultMessage: "Name printed on card" },
	dobTitle: { id: `${id}.dobTitle`, defaultMessage: "Date of birth" },
	phoneNumberTitle: { id: `${id}.phoneNumberTitle`, defaultMessage: "Phone number" },
	billingAddressTitle: { id: `${id}.billingAddressTitle`, defaultMessage: "Billing address" },
	shippingAddressTitle: { id: `${id}.shippingAddressTitle`, defaultMessage: "Shipping address" },
	spendingLimitTitle: { id: `${id}.spendingLimitTitle`, defaultMessage: "Spending limit" },
	atmTitle: { id: `${id}.atmTitle`, defaultMessage: "ATM withdrawal" },
	atmWithdrawInterval: { id: `${id}.atmWithdrawInterval`, defaultMessage: "{limit} daily limit" },
	atmDisabled: { id: `${id}.atmDisabled`, defaultMessage: "Disabled" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Add Card" },
	backButtonLabel: { id: `${id}.backButtonLabel`, defaultMessage: "Back" },
} satisfies Record<string, MessageDescriptor>;
