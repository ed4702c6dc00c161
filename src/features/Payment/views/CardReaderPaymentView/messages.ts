/*
 * Defines the English texts for taking a card payment, each as a react-intl descriptor with an id
 * and a default text. Callers pass an entry to formatMessage, which looks for a translation under
 * the id and uses defaultMessage if there is none. stepDescriptions.ts takes its headings and
 * details from here, and getFailureText.ts and explainFailure.ts take the titles of failures. The
 * Spanish texts stand in messages.es.ts under the same ids, so a new entry or a changed id needs
 * the same change there.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Starts every id below, while messages.es.ts has its own constant with the same value. If just
 * one of the two changed, the ids would no longer match and the Spanish texts would give way to
 * the English defaults. Nothing in either file checks that they agree.
 */
const payment = "features.Payment" as const;

/**
 * `satisfies` checks that each entry is a descriptor and still keeps the exact keys, so a misspelt
 * key fails to compile; an annotation as Record<string, MessageDescriptor> would accept any name.
 * Some texts serve several moments: processingMessage appears while the bank is asked, while the
 * payment is completed and while an earlier payment is searched for, so its wording has to fit
 * them all. getFailureText.ts and explainFailure.ts pick paymentErrorMessage just for the two
 * DECLINED_BY codes, since other failures must not read as a refusal by the bank.
 */
export const messages = {
	invoiceHeaderTitle: {
		id: `${payment}.views.CardReaderPaymentView.invoiceHeaderTitle`,
		defaultMessage: "Collect payment",
	},
	quoteHeaderTitle: {
		id: `${payment}.views.CardReaderPaymentView.quoteHeaderTitle`,
		defaultMessage: "Collect deposit",
	},
	terminalErrorMessage: {
		id: `${payment}.views.CardReaderPaymentView.terminalErrorMessage`,
		defaultMessage:
			"Please verify that the card reader is charged, bluetooth and location services are turned on, and the Brisko app has permission to use these services.",
	},
	phoneErrorMessage: {
		id: `${payment}.views.TapToPayPaymentView.phoneErrorMessage`,
		defaultMessage:
			"Please check that location services are turned on, that the phone has a screen lock, and that the Brisko app has permission to use the location.",
	},
	phoneIsOpen: {
		id: `${payment}.views.TapToPayPaymentView.phoneIsOpen`,
		defaultMessage:
			"This phone takes no cards while its developer options are on or its screen is recorded. Please turn that off in the phone's settings, and try again.",
	},
	cardNotRead: {
		id: `${payment}.views.CardReaderPaymentView.cardNotRead`,
		defaultMessage: "No card could be read, so nothing was charged. Please try again.",
	},
	bankNotReached: {
		id: `${payment}.views.CardReaderPaymentView.bankNotReached`,
		defaultMessage:
			"The card's bank couldn't be reached, so nothing was charged. Please try again.",
	},
	cardLeftInReader: {
		id: `${payment}.views.CardReaderPaymentView.cardLeftInReader`,
		defaultMessage: "Take the card out of the reader, and try again.",
	},
	interrupted: {
		id: `${payment}.views.TapToPayPaymentView.interrupted`,
		defaultMessage: "The payment was interrupted, so nothing was charged. Please try again.",
	},
	duringCall: {
		id: `${payment}.views.TapToPayPaymentView.duringCall`,
		defaultMessage: "iPhones take no cards during a call. End the call, and try again.",
	},
	chooseReader: {
		id: `${payment}.views.CardReaderPaymentView.chooseReader`,
		defaultMessage: "Which card reader is yours?",
	},
	chooseReaderDetail: {
		id: `${payment}.views.CardReaderPaymentView.chooseReaderDetail`,
		defaultMessage: "Its number ends with these digits.",
	},
	askingBank: {
		id: `${payment}.views.CardReaderPaymentView.askingBank`,
		defaultMessage: "Asking the card's bank...",
	},
	preparingPhone: {
		id: `${payment}.views.TapToPayPaymentView.preparingPhone`,
		defaultMessage: "Getting this phone ready...",
	},
	holdNearPhone: {
		id: `${payment}.views.TapToPayPaymentView.holdNearPhone`,
		defaultMessage: "Hold here to pay",
	},
	holdNearPhoneDetail: {
		id: `${payment}.views.TapToPayPaymentView.holdNearPhoneDetail`,
		defaultMessage: "Hold a card, phone or watch against this phone.",
	},
	done: { id: `${payment}.views.CardReaderPaymentView.done`, defaultMessage: "Done" },
	cancel: { id: `${payment}.views.CardReaderPaymentView.cancel`, defaultMessage: "Cancel" },
	tryAgain: { id: `${payment}.views.CardReaderPaymentView.tryAgain`, defaultMessage: "Try Again" },
	genericPaymentMessage: {
		id: `${payment}.components.PaymentHeader.genericPaymentMessage`,
		defaultMessage: "Payment amount: {formattedBalance}",
	},
	nativeErrorMessageHeader: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderError.nativeErrorMessageHeader`,
		defaultMessage: "Something went wrong",
	},
	paymentErrorMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderError.paymentErrorMessage`,
		defaultMessage: "Your payment was declined. Please try again.",
	},
	turnOnReaderMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderDiscovering.turnOnReaderMessage`,
		defaultMessage: "Turn on Card Reader and start collecting payments!",
	},
	discoveringReadersMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderDiscovering.discoveringReadersMessage`,
		defaultMessage: "Discovering nearby readers...",
	},
	readerFoundMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.readerFoundMessage`,
		defaultMessage: "Reader found",
	},
	connectingReaderMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.connectingReaderMessage`,
		defaultMessage: "Connecting...",
	},
	updatingReaderMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderConnecting.updatingReaderMessage`,
		defaultMessage: "Updating {progress}%",
	},
	settingUpPaymentMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderSettingUpPayment.settingUpPaymentMessage`,
		defaultMessage: "Setting up payment...",
	},
	swipeTapInsertMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderAwaitingPayment.swipeTapInsertMessage`,
		defaultMessage: "Swipe, Tap, or Insert card",
	},
	removeCardMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderCapturingPayment.removeCardMessage`,
		defaultMessage: "Remove card",
	},
	processingMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderCompletingPayment.processingMessage`,
		defaultMessage: "Processing...",
	},
	approvedMessage: {
		id: `${payment}.components.CardReaderPaymentDisplay.CardReaderPaymentComplete.approvedMessage`,
		defaultMessage: "Approved!",
	},
	connectedReader: {
		id: `${payment}.components.CardReaderPaymentDisplay.ConnectedReaderInfo.connectedReader`,
		defaultMessage: "Card Reader #{serial}",
	},
} satisfies Record<string, MessageDescriptor>;
