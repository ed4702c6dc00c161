import type { MessageDescriptor } from "react-intl";

const view = "features.Payment.views.CollectPaymentView" as const;

export const messages = {
	title: { id: `${view}.title`, defaultMessage: "Collect Payment" },
	unableToLoadPaymentInfo: {
		id: `${view}.unableToLoadPaymentInfo`,
		defaultMessage: "Unable to load payment information",
	},
	tryAgainOrContactSupport: {
		id: `${view}.tryAgainOrContactSupport`,
		defaultMessage: "Please try again, or contact support if this keeps happening.",
	},
	invalidRouteParamsError: {
		id: `${view}.invalidRouteParamsError`,
		defaultMessage: "Opened without an invoice or a quote",
	},
	invalidPaymentData: {
		id: `${view}.invalidPaymentData`,
		defaultMessage: "The payment data are incomplete",
	},
	collectPaymentDataError: {
		id: `${view}.collectPaymentDataError`,
		defaultMessage: "The payment data couldn't be loaded",
	},
	failedToOpenNfcSettings: {
		id: `${view}.failedToOpenNfcSettings`,
		defaultMessage: "The NFC settings couldn't be opened",
	},
	approveQuoteError: {
		id: `${view}.approveQuoteError`,
		defaultMessage: "The quote couldn't be approved",
	},
	invoiceFor: { id: `${view}.invoiceFor`, defaultMessage: "Invoice #{number} for {client}" },
	depositFor: {
		id: `${view}.depositFor`,
		defaultMessage: "Deposit for quote #{number}, {client}",
	},
	editAmount: { id: `${view}.editAmount`, defaultMessage: "Edit payment amount" },
	or: { id: `${view}.or`, defaultMessage: "or" },
	defaultMethod: { id: `${view}.defaultMethod`, defaultMessage: "Default" },
	expired: { id: `${view}.expired`, defaultMessage: "Expired" },
	tapLimitDisclaimer: {
		id: `${view}.tapLimitDisclaimer`,
		defaultMessage: "Cards can be tapped up to $250. Above that, pay with a phone or watch.",
	},
	termsTitle: {
		id: `${view}.termsTitle`,
		defaultMessage: "An admin has to take the first payment",
	},
	termsText: {
		id: `${view}.termsText`,
		defaultMessage:
			"Before an iPhone can take cards, an admin of your business accepts the terms of Tap to Pay, once for everybody. Until then, choose another way to pay.",
	},
	termsButton: { id: `${view}.termsButton`, defaultMessage: "Got it" },
	nfcTitle: { id: `${view}.nfcTitle`, defaultMessage: "Turn on NFC" },
	nfcText: {
		id: `${view}.nfcText`,
		defaultMessage: "This phone reads cards by NFC, which is switched off.",
	},
	locationTitle: { id: `${view}.locationTitle`, defaultMessage: "Allow location access" },
	locationText: {
		id: `${view}.locationText`,
		defaultMessage:
			"The card processor takes cards only from phones that say where they are. It protects you and your clients from fraud.",
	},
	openSettings: { id: `${view}.openSettings`, defaultMessage: "Open Settings" },
} satisfies Record<string, MessageDescriptor>;
