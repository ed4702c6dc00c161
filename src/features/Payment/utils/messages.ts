import type { MessageDescriptor } from "react-intl";

const overlay =
	"features.Payment.components.PaymentOverlay.components.PaymentMethodOverlay" as const;

export const messages = {
	paymentMethodSelectTitle: {
		id: `${overlay}.paymentMethodSelectTitle`,
		defaultMessage: "Select",
	},
	cardReaderTitle: { id: `${overlay}.CardReaderTitle`, defaultMessage: "Brisko Card Reader" },
	cashOfflinePaymentTitle: { id: `${overlay}.cashOfflinePaymentTitle`, defaultMessage: "Cash" },
	checkOfflinePaymentTitle: { id: `${overlay}.checkOfflinePaymentTitle`, defaultMessage: "Check" },
	chequeOfflinePaymentTitle: {
		id: `${overlay}.chequeOfflinePaymentTitle`,
		defaultMessage: "Cheque",
	},
	creditCardOfflinePaymentTitle: {
		id: `${overlay}.creditCardOfflinePaymentTitle`,
		defaultMessage: "Credit/debit card",
	},
	bankTransferOfflinePaymentTitle: {
		id: `${overlay}.bankTransferOfflinePaymentTitle`,
		defaultMessage: "Bank transfer",
	},
	moneyOrderOfflinePaymentTitle: {
		id: `${overlay}.moneyOrderOfflinePaymentTitle`,
		defaultMessage: "Money order",
	},
	achBankPaymentOfflinePaymentTitle: {
		id: `${overlay}.achBankPaymentOfflinePaymentTitle`,
		defaultMessage: "ACH bank payment",
	},
	eTransferOfflinePaymentTitle: {
		id: `${overlay}.eTransferOfflinePaymentTitle`,
		defaultMessage: "e-Transfer",
	},
	venmoOfflinePaymentTitle: { id: `${overlay}.venmoOfflinePaymentTitle`, defaultMessage: "Venmo" },
	paypalOfflinePaymentTitle: {
		id: `${overlay}.paypalOfflinePaymentTitle`,
		defaultMessage: "PayPal",
	},
	zelleOfflinePaymentTitle: { id: `${overlay}.zelleOfflinePaymentTitle`, defaultMessage: "Zelle" },
	cashAppOfflinePaymentTitle: {
		id: `${overlay}.cashAppOfflinePaymentTitle`,
		defaultMessage: "Cash App",
	},
	otherOfflinePaymentTitle: { id: `${overlay}.otherOfflinePaymentTitle`, defaultMessage: "Other" },
	paymentMethodOverlayTitle: {
		id: `${overlay}.paymentMethodOverlayTitle`,
		defaultMessage: "Select payment method",
	},
	paymentMethodOnFileSupportText: {
		id: `${overlay}.paymentMethodOnFileSupportText`,
		defaultMessage: "Credit card or bank account ({vaultedCardsLength} on file)",
	},
	cardReaderSupportText: {
		id: `${overlay}.cardReaderSupportText`,
		defaultMessage: "Card reader",
	},
	offlinePaymentSupportText: {
		id: `${overlay}.offlinePaymentSupportText`,
		defaultMessage: "Offline payment (cash, check, etc.)",
	},
	offlinePaymentSupportTextCheque: {
		id: `${overlay}.offlinePaymentSupportTextCheque`,
		defaultMessage: "Offline payment (cash, cheque, etc.)",
	},
	addNewBpayCard: { id: `${overlay}.addNewBpayCard`, defaultMessage: "Add new card" },
	cardsToSetUp: { id: `${overlay}.cardsToSetUp`, defaultMessage: "Credit card or bank account" },
	setUpCards: { id: `${overlay}.setUpCards`, defaultMessage: "Set up card payments" },

	paymentRefundStatusLabel: {
		id: "features.Payment.paymentRefundStatusLabel",
		defaultMessage: "Refunded",
	},
	paymentPartialRefundStatusLabel: {
		id: "features.Payment.paymentPartialRefundStatusLabel",
		defaultMessage: "Partially refunded",
	},
	paymentPendingStatusLabel: {
		id: "features.Payment.paymentPendingStatusLabel",
		defaultMessage: "Pending",
	},
	paymentFailedStatusLabel: {
		id: "features.Payment.paymentFailedStatusLabel",
		defaultMessage: "Failed",
	},
	paymentInDisputeStatusLabel: {
		id: "features.Payment.paymentInDisputeStatusLabel",
		defaultMessage: "In dispute",
	},
	paymentDisputedStatusLabel: {
		id: "features.Payment.paymentDisputedStatusLabel",
		defaultMessage: "Disputed",
	},
} satisfies Record<string, MessageDescriptor>;
