/*
 * Declares the English texts for collecting payments and deposits, grouped by the part of the
 * overlay that shows them. Each entry is a react-intl descriptor: code refers to it by its
 * property, while translations such as messages.es.ts refer to it by its id. The defaultMessage is
 * what appears when a language has no text for that id. A new message therefore needs an entry
 * here and one under the same id in each translation.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Part of every id below. Changing it detaches all existing translations until their keys are
 * changed as well.
 */
const overlay = "features.Payment.components.PaymentOverlay" as const;

/**
 * Texts of the sheet itself and of the question asked before input is discarded. The satisfies
 * clause checks that each entry is a descriptor but keeps the exact property names, so a
 * misspelled property fails to compile. The id of paymentCollectA11yLabel is spelled differently
 * from its property, and the Spanish text is stored under that id, so the two can't be aligned
 * here alone. PaymentSheet fills {email} with the client's address. confirmDiscard uses stay and
 * leave as its two buttons.
 */
export const overlayMessages = {
	paymentOverlayTitle: { id: `${overlay}.paymentOverlayTitle`, defaultMessage: "Collect payment" },
	depositOverlayTitle: { id: `${overlay}.depositOverlayTitle`, defaultMessage: "Collect deposit" },
	paymentCollectedOverlayTitle: {
		id: `${overlay}.paymentCollectedOverlayTitle`,
		defaultMessage: "Payment Collected",
	},
	paymentCollectText: { id: `${overlay}.paymentCollectText`, defaultMessage: "Collect Payment" },
	depositCollectText: { id: `${overlay}.depositCollectText`, defaultMessage: "Collect Deposit" },
	paymentCollectA11yLabel: {
		id: `${overlay}.paymentCollectAllyLabel`,
		defaultMessage: "Collect Payment button",
	},
	depositCollectA11yLabel: {
		id: `${overlay}.depositCollectA11yLabel`,
		defaultMessage: "Collect Deposit button",
	},
	paymentProcessingText: { id: `${overlay}.paymentProcessingText`, defaultMessage: "Processing" },
	paymentProcessingA11yLabel: {
		id: `${overlay}.paymentProcessingA11yLabel`,
		defaultMessage: "Processing payment",
	},
	paymentOverlayDisabledA11yLabel: {
		id: `${overlay}.paymentOverlayDisabledA11yLabel`,
		defaultMessage: "We are processing payment, please wait",
	},
	paymentReceiptSent: {
		id: `${overlay}.paymentReceiptSent`,
		defaultMessage: "Receipt sent to {email}",
	},
	approveAndCollectButton: {
		id: `${overlay}.approveAndCollectButton`,
		defaultMessage: "Approve and Collect Deposit Later",
	},
	stay: { id: `${overlay}.stay`, defaultMessage: "No" },
	leave: { id: `${overlay}.leave`, defaultMessage: "Yes" },
} satisfies Record<string, MessageDescriptor>;

/**
 * The tests of the sheet expect "Something went wrong" above a known reason, "Payment Incomplete"
 * when the outcome is unclear, and "Try Again" in both cases. They compare the English texts, so a
 * new wording here has to be repeated there.
 */
export const failedMessages = {
	defaultErrorMessage: {
		id: `${overlay}.components.FailedPaymentStatus.defaultErrorMessage`,
		defaultMessage: "Something went wrong",
	},
	unclearHeading: {
		id: `${overlay}.components.FailedPaymentStatus.unclearHeading`,
		defaultMessage: "Payment Incomplete",
	},
	defaultSubHeadingErrorMessage: {
		id: `${overlay}.components.FailedPaymentStatus.defaultSubHeadingErrorMessage`,
		defaultMessage: "Payment failed, please try again",
	},
	primaryButtonLabel: {
		id: `${overlay}.components.FailedPaymentStatus.primaryButtonLabel`,
		defaultMessage: "Try Again",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * For data that couldn't be loaded, as opposed to a payment that failed. The title reads the same
 * as the one in failedMessages but has its own id, so either can be reworded or translated without
 * the other.
 */
export const loadMessages = {
	defaultErrorTitle: {
		id: `${overlay}.components.PaymentLoadAndErrorWrapper.defaultErrorTitle`,
		defaultMessage: "Something went wrong",
	},
	defaultErrorSubtitle: {
		id: `${overlay}.components.PaymentLoadAndErrorWrapper.defaultErrorSubtitle`,
		defaultMessage: "Please try again later",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * The {amount} stands for a sum that is already formatted with its currency, as in "$20.00 payment
 * collected". SheetOutcome also uses primaryButtonLabel to close the notice about a settled or
 * deleted record, so its wording has to fit when no payment was made.
 */
export const successMessages = {
	paymentSuccessfulHeader: {
		id: `${overlay}.components.SuccessPaymentStatus.paymentSuccessfulHeader`,
		defaultMessage: "{amount} payment collected",
	},
	primaryButtonLabel: {
		id: `${overlay}.components.SuccessPaymentStatus.primaryButtonLabel`,
		defaultMessage: "Done",
	},
	viewReceiptLabel: {
		id: `${overlay}.components.SuccessPaymentStatus.viewReceiptLabel`,
		defaultMessage: "View Receipt",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * Check number and cheque number are separate messages because the spelling depends on the
 * country: the offline methods contain "check" for the US and "cheque" for Canada and Great
 * Britain.
 */
export const itemMessages = {
	paymentAmountTitle: {
		id: `${overlay}.components.PaymentAmountActionItem.paymentAmountTitle`,
		defaultMessage: "Payment amount",
	},
	paymentMethod: {
		id: `${overlay}.components.PaymentMethodActionItem.paymentMethod`,
		defaultMessage: "Payment method",
	},
	noPaymentMethodSelectedError: {
		id: `${overlay}.components.PaymentMethodActionItem.noPaymentMethodSelectedError`,
		defaultMessage: "Payment method is required",
	},
	dateTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.dateTitle`,
		defaultMessage: "Date",
	},
	checkNumberTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.checkNumberTitle`,
		defaultMessage: "Check number",
	},
	chequeNumberTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.chequeNumberTitle`,
		defaultMessage: "Cheque number",
	},
	transactionNumberTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.transactionNumberTitle`,
		defaultMessage: "Transaction number",
	},
	referenceNumberTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.referenceNumberTitle`,
		defaultMessage: "Reference number",
	},
	detailsTitle: {
		id: `${overlay}.components.PaymentDetailsActionItem.detailsTitle`,
		defaultMessage: "Details",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * The four error properties have the same names as the failing results of inputAmountValidator, so
 * a renamed result should be renamed here as well. The limit in maxLengthError counts characters,
 * including the decimal point: 123456.78 has 9 and passes, 1234567.89 has 10 and is refused. An
 * amount of 0 gets negativeNumberError, which is why that text asks for more than zero. An amount
 * equal to the balance is valid.
 */
export const amountMessages = {
	editPaymentAmountTitle: {
		id: `${overlay}.components.PaymentAmountOverlay.editPaymentAmountTitle`,
		defaultMessage: "Edit payment amount",
	},
	editAmountA11yLabel: {
		id: `${overlay}.components.PaymentAmountOverlay.editAmountA11yLabel`,
		defaultMessage: "Payment amount value input",
	},
	saveButtonLabel: {
		id: `${overlay}.components.PaymentAmountOverlay.saveButtonLabel`,
		defaultMessage: "Save Amount",
	},
	negativeNumberError: {
		id: `${overlay}.components.PaymentAmountOverlay.negativeNumberError`,
		defaultMessage: "Amount must be greater than zero",
	},
	invalidCharacters: {
		id: `${overlay}.components.PaymentAmountOverlay.invalidCharacters`,
		defaultMessage: "Enter a number",
	},
	maxLengthError: {
		id: `${overlay}.components.PaymentAmountOverlay.maxLengthError`,
		defaultMessage: "Enter a number less than 10 characters",
	},
	higherThanTotalError: {
		id: `${overlay}.components.PaymentAmountOverlay.higherThanTotalError`,
		defaultMessage: "Amount must be equal to or less than the invoice balance",
	},
	exitTitle: {
		id: `${overlay}.components.PaymentAmountOverlay.exitTitle`,
		defaultMessage: "Are you sure you want to cancel?",
	},
	exitMessage: {
		id: `${overlay}.components.PaymentAmountOverlay.exitMessage`,
		defaultMessage: "You will lose any unsaved changes.",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * With exitTitle and exitMessage, this group has the shape that confirmDiscard takes as its
 * messages, as do amountMessages and cardMessages. Both properties have to keep their names for
 * that.
 */
export const detailsMessages = {
	editPaymentDetails: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.editPaymentDetails`,
		defaultMessage: "Edit payment details",
	},
	saveButtonLabel: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.saveButtonLabel`,
		defaultMessage: "Save Payment Details",
	},
	datePlaceholder: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.datePlaceholder`,
		defaultMessage: "Date",
	},
	detailsPlaceholder: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.detailsPlaceholder`,
		defaultMessage: "Details",
	},
	exitTitle: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.exitTitle`,
		defaultMessage: "Are you sure you want to cancel?",
	},
	exitMessage: {
		id: `${overlay}.components.OfflinePaymentDetailsOverlay.exitMessage`,
		defaultMessage: "You will lose any unsaved changes.",
	},
} satisfies Record<string, MessageDescriptor>;

/**
 * The exit texts repeat those of the two groups above under ids of their own, so a change of
 * wording meant for all three has to be made in each.
 */
export const cardMessages = {
	paymentMethodCreateOverlayTitle: {
		id: `${overlay}.components.PaymentMethodCreateOverlay.paymentMethodCreateOverlayTitle`,
		defaultMessage: "Add new card",
	},
	useThisCardButtonTitle: {
		id: `${overlay}.components.PaymentMethodCreateOverlay.useThisCardButtonTitle`,
		defaultMessage: "Use This Card",
	},
	defaultErrorMessage: {
		id: `${overlay}.components.PaymentMethodCreateOverlay.defaultErrorMessage`,
		defaultMessage: "Please try again later",
	},
	exitTitle: {
		id: `${overlay}.components.PaymentMethodCreateOverlay.exitTitle`,
		defaultMessage: "Are you sure you want to cancel?",
	},
	exitMessage: {
		id: `${overlay}.components.PaymentMethodCreateOverlay.exitMessage`,
		defaultMessage: "You will lose any unsaved changes.",
	},
} satisfies Record<string, MessageDescriptor>;
