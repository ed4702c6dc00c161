const payment = "features.Experiment.POS.components.Payment";
const outcome = `${payment}.PaymentOutcomeView`;
const failed = `${payment}.components.PaymentFailedView`;
const heading = `${payment}.components.PaymentSuccessViewHeading`;
const success = `${payment}.components.PaymentSuccessView`;
const sheet = `${payment}.components.PaymentSuccessBottomSheet`;

export const messages = {
	paymentIncompleteTitle: {
		id: `${outcome}.paymentIncompleteTitle`,
		defaultMessage: "Payment Incomplete",
	},
	tryAgainLabel: { id: `${outcome}.tryAgainLabel`, defaultMessage: "Try Again" },
	doneButtonLabel: { id: `${outcome}.doneButtonLabel`, defaultMessage: "Done" },
	closeButtonLabel: { id: `${outcome}.closeButtonLabel`, defaultMessage: "Close" },
	receiptConfirmationText: {
		id: `${outcome}.receiptConfirmationText`,
		defaultMessage: "Receipt has been emailed to",
	},
	receiptTextedText: {
		id: `${outcome}.receiptTextedText`,
		defaultMessage: "Receipt has been texted to",
	},
	paymentFailedHeading: { id: `${failed}.paymentFailedHeading`, defaultMessage: "Payment Failed" },
	paymentFailedText: {
		id: `${failed}.paymentFailedText`,
		defaultMessage: "The payment could not be processed",
	},
	backToPaymentMethodLabel: {
		id: `${failed}.backToPaymentMethodLabel`,
		defaultMessage: "Back to Confirm Amount",
	},
	paymentSuccessTitle: {
		id: `${heading}.paymentSuccessTitle`,
		defaultMessage: "You've collected a payment of ",
	},
	paymentSuccessSubtitle: {
		id: `${heading}.paymentSuccessSubtitle`,
		defaultMessage: "Fill out the client's details to send a receipt:",
	},
	firstNameRequired: {
		id: `${success}.firstNameRequired`,
		defaultMessage: "First name is required",
	},
	emailOrPhoneRequired: {
		id: `${success}.emailOrPhoneRequired`,
		defaultMessage: "An email address or phone number which receives text messages is required",
	},
	requiredFieldsMissing: {
		id: `${success}.requiredFieldsMissing`,
		defaultMessage: "Required Fields Missing",
	},
	serverValidationError: {
		id: `${success}.serverValidationError`,
		defaultMessage: "Client can't be saved. The following changes need to be made:",
	},
	sendReceiptButton: { id: `${success}.sendReceiptButton`, defaultMessage: "Send Receipt" },
	sendEmail: { id: `${sheet}.sendEmail`, defaultMessage: "Send receipt by email" },
	sendSms: { id: `${sheet}.sendSms`, defaultMessage: "Send receipt by SMS" },
	preparing: { id: `${sheet}.preparing`, defaultMessage: "Preparing the receipt" },
	receiptSentSuccessfully: {
		id: `${sheet}.receiptSentSuccessfully`,
		defaultMessage: "Receipt sent to {clientName}",
	},
	receiptSentFailed: {
		id: `${sheet}.receiptSentFailed`,
		defaultMessage: "Failed to send receipt to {clientName}",
	},
};
