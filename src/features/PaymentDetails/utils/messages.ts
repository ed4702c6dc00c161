import type { MessageDescriptor } from "react-intl";

const view = "features.PaymentDetails.views.PaymentDetailsView" as const;

export const messages = {
	briskoPayment: { id: `${view}.briskoPayment`, defaultMessage: "Brisko Payments" },
	cash: { id: `${view}.cash`, defaultMessage: "Cash" },
	check: { id: `${view}.check`, defaultMessage: "Check" },
	cheque: { id: `${view}.cheque`, defaultMessage: "Cheque" },
	bankTransfer: { id: `${view}.bankTransfer`, defaultMessage: "Bank transfer" },
	moneyOrder: { id: `${view}.moneyOrder`, defaultMessage: "Money order" },
	achBankPayment: { id: `${view}.achBankPayment`, defaultMessage: "ACH bank payment" },
	eTransfer: { id: `${view}.eTransfer`, defaultMessage: "e-Transfer" },
	venmo: { id: `${view}.venmo`, defaultMessage: "Venmo" },
	paypal: { id: `${view}.paypal`, defaultMessage: "PayPal" },
	zelle: { id: `${view}.zelle`, defaultMessage: "Zelle" },
	cashApp: { id: `${view}.cashApp`, defaultMessage: "Cash App" },
	ePayment: { id: `${view}.ePayment`, defaultMessage: "Payment integrations" },
	creditCard: { id: `${view}.creditCard`, defaultMessage: "Credit/debit card" },
	consumerFinancing: { id: `${view}.consumerFinancing`, defaultMessage: "WiseTack" },
	other: { id: `${view}.other`, defaultMessage: "Other" },
	unknownOrigin: { id: `${view}.unknownOrigin`, defaultMessage: "Unknown" },
	swipeOrigin: { id: `${view}.swipeOrigin`, defaultMessage: "Swipe payment reader" },
	mobileOrigin: { id: `${view}.mobileOrigin`, defaultMessage: "Mobile device" },
	clientOnlineOrigin: { id: `${view}.clientOnlineOrigin`, defaultMessage: "Portello" },
	employeeOnlineOrigin: { id: `${view}.employeeOnlineOrigin`, defaultMessage: "Brisko online" },
	apiOrigin: { id: `${view}.apiOrigin`, defaultMessage: "Mobile app" },
	systemGeneratedOrigin: {
		id: `${view}.systemGeneratedOrigin`,
		defaultMessage: "Automatic payment",
	},
	cardReaderTerminalOrigin: {
		id: `${view}.cardReaderTerminalOrigin`,
		defaultMessage: "Card reader",
	},
	tapToPayTerminaliOSOrigin: {
		id: `${view}.tapToPayTerminaliOSOrigin`,
		defaultMessage: "Tap to Pay on iPhone",
	},
	tapToPayTerminalAndroidOrigin: {
		id: `${view}.tapToPayTerminalAndroidOrigin`,
		defaultMessage: "Tap to Pay on Android",
	},
	tapToPayTerminalOrigin: { id: `${view}.tapToPayTerminalOrigin`, defaultMessage: "Tap to Pay" },
} satisfies Record<string, MessageDescriptor>;
