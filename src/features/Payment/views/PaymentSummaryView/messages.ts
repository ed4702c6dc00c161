import type { MessageDescriptor } from "react-intl";

const payment = "features.Payment" as const;

export const messages = {
	title: { id: `${payment}.views.PaymentSummaryView.title`, defaultMessage: "Review" },
	continueToPayButton: {
		id: `${payment}.views.PaymentSummaryView.continueToPayButton`,
		defaultMessage: "Continue to Pay",
	},
	payButtonLabel: {
		id: `${payment}.views.PaymentSummaryView.payButtonLabel`,
		defaultMessage: "Pay {amount}",
	},
	workObjectDataError: {
		id: `${payment}.views.PaymentSummaryView.workObjectDataError`,
		defaultMessage: "Error while loading work object data",
	},
	paymentSettingsError: {
		id: `${payment}.views.PaymentSummaryView.paymentSettingsError`,
		defaultMessage: "Error while loading payment settings data",
	},
	clientsCanTipOverlayTitle: {
		id: `${payment}.views.PaymentSummaryView.clientsCanTipOverlayTitle`,
		defaultMessage: "Clients can tip on-site",
	},
	clientsCanTipOverlayText: {
		id: `${payment}.views.PaymentSummaryView.clientsCanTipOverlayText`,
		defaultMessage:
			"Give clients a moment of privacy when they pay on your device—so they can review, pay, and tip comfortably.",
	},
	clientsCanTipOverlayPrimaryButton: {
		id: `${payment}.views.PaymentSummaryView.clientsCanTipOverlayPrimaryButton`,
		defaultMessage: "Got it",
	},
	clientsCanTipOverlaySecondaryButton: {
		id: `${payment}.views.PaymentSummaryView.clientsCanTipOverlaySecondaryButton`,
		defaultMessage: "Don't show this again",
	},
	amountRequiredDeposit: {
		id: `${payment}.components.PaymentAmountSection.requiredDeposit`,
		defaultMessage: "Required deposit",
	},
	tipIncluded: {
		id: `${payment}.components.PaymentAmountSection.tipIncluded`,
		defaultMessage: "Includes {tipAmount} tip",
	},
	defaultPaymentMethodLabel: {
		id: `${payment}.components.VaultedPaymentActionItem.defaultPaymentMethodLabel`,
		defaultMessage: "Default",
	},
	sectionTitle: {
		id: `${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.sectionTitle`,
		defaultMessage: "Product / Service",
	},
	unitPriceLabel: {
		id: `${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.unitPriceLabel`,
		defaultMessage: "Unit price: {unitPrice}",
	},
	quantityLabel: {
		id: `${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.quantityLabel`,
		defaultMessage: "Qty: {quantity}",
	},
	todaysPayment: {
		id: `${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.todaysPayment`,
		defaultMessage: "Today's payment",
	},
	requiredDeposit: {
		id: `${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.requiredDeposit`,
		defaultMessage: "Required deposit",
	},
	partialAmount: {
		id: `${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.partialAmount`,
		defaultMessage: "Partial amount",
	},
	todayTotal: {
		id: `${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.total`,
		defaultMessage: "Total",
	},
	discount: {
		id: `${payment}.components.PaymentSummarySection.discount`,
		defaultMessage: "Discount ({percentage}%)",
	},
	discountNoPercentage: {
		id: `${payment}.components.PaymentSummarySection.discountNoPercentage`,
		defaultMessage: "Discount",
	},
	referralCredit: {
		id: `${payment}.components.PaymentSummarySection.referralCredit`,
		defaultMessage: "Referral credit",
	},
	tax: {
		id: `${payment}.components.PaymentSummarySection.tax`,
		defaultMessage: "Tax ({percentage}%)",
	},
	taxNoPercentage: {
		id: `${payment}.components.PaymentSummarySection.taxNoPercentage`,
		defaultMessage: "Tax",
	},
	tipWithPercentage: {
		id: `${payment}.components.PaymentSummarySection.tipWithPercentage`,
		defaultMessage: "Tip ({percentage})",
	},
	tip: { id: `${payment}.components.PaymentSummarySection.tip`, defaultMessage: "Tip" },
	invoiceSummary: {
		id: `${payment}.components.PaymentSummarySection.invoiceSummary`,
		defaultMessage: "Invoice summary",
	},
	quoteSummary: {
		id: `${payment}.components.PaymentSummarySection.quoteSummary`,
		defaultMessage: "Quote summary",
	},
	subtotal: {
		id: `${payment}.components.PaymentSummarySection.subtotal`,
		defaultMessage: "Subtotal",
	},
	invoiceTotal: {
		id: `${payment}.components.PaymentSummarySection.invoiceTotal`,
		defaultMessage: "Invoice total",
	},
	quoteTotal: {
		id: `${payment}.components.PaymentSummarySection.quoteTotal`,
		defaultMessage: "Quote total",
	},
	total: { id: `${payment}.components.PaymentSummarySection.total`, defaultMessage: "Total" },
	disclosure: {
		id: `${payment}.components.PaymentSummaryViewFooter.paymentSummaryViewFooterDisclosure`,
		defaultMessage:
			"Payments are secure and encrypted as per our <privacyPolicy>privacy policy</privacyPolicy>. By proceeding to pay, you agree to our <termsAndConditions>terms and conditions</termsAndConditions> and allow {companyName} to charge {formattedPaymentAmount} to your card on {date}.",
	},
	poweredBy: {
		id: `${payment}.components.PaymentSummaryViewFooter.poweredBy`,
		defaultMessage: "Powered by Stripe",
	},
	sayThanksWithTip: {
		id: `${payment}.components.TipsContainer.sayThanksWithTip`,
		defaultMessage: "Say thanks with a tip",
	},
	tipDescription: {
		id: `${payment}.components.TipsContainer.tipDescription`,
		defaultMessage: "Add a little extra to thank your service provider for a job well done",
	},
	tipBasedOnSubtotal: {
		id: `${payment}.components.TipsContainer.tipBasedOnSubtotal`,
		defaultMessage: "Tip is based on your subtotal",
	},
	customTipLabel: {
		id: `${payment}.components.TipsSelection.customTipLabel`,
		defaultMessage: "Custom",
	},
	customTip: { id: `${payment}.components.CustomTipInput.customTip`, defaultMessage: "Custom tip" },
	customTipTitle: {
		id: `${payment}.components.CustomTipOverlay.customTipTitle`,
		defaultMessage: "Enter custom amount",
	},
	saveButtonLabel: {
		id: `${payment}.components.CustomTipOverlay.saveButtonLabel`,
		defaultMessage: "Save",
	},
	negativeNumberError: {
		id: `${payment}.components.CustomTipOverlay.negativeNumberError`,
		defaultMessage: "Enter a tip amount greater than $0",
	},
	customTipTooLargeError: {
		id: `${payment}.components.CustomTipOverlay.customTipTooLargeError`,
		defaultMessage: "That’s generous. You can tip up to {maxTipAmount}",
	},
	invalidCharacters: {
		id: `${payment}.components.CustomTipOverlay.invalidCharacters`,
		defaultMessage: "Enter an amount",
	},
	editAmountA11yLabel: {
		id: `${payment}.components.CustomTipOverlay.editAmountA11yLabel`,
		defaultMessage: "Custom tip amount value input",
	},
	exitTitle: {
		id: `${payment}.components.CustomTipOverlay.exitTitle`,
		defaultMessage: "Are you sure you want to cancel?",
	},
	exitMessage: {
		id: `${payment}.components.CustomTipOverlay.exitMessage`,
		defaultMessage: "You will lose any unsaved changes.",
	},
} satisfies Record<string, MessageDescriptor>;
