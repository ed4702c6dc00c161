export const messages = {
	paymentPreferenceUpdatedToast: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.paymentPreferenceUpdatedToast",
		defaultMessage: "Default payment settings updated",
	},
	notificationsTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.title",
		defaultMessage: "Notifications",
	},
	paymentNotificationsToggleTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.paymentNotificationsToggleTitle",
		defaultMessage: "Get notified of payments by email",
	},
	autoSendEmailReceiptToggleTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.autoSendEmailReceiptToggleTitle",
		defaultMessage: "Send email receipts to clients",
	},
	permissionsTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.title",
		defaultMessage: "Payment Permissions",
	},
	permissionsDescription: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.description",
		defaultMessage: "You can manage payment permissions in Brisko Online Settings.",
	},
	permissionsLink: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.manageLink",
		defaultMessage: "Manage",
	},
	tapToPayTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.title",
		defaultMessage: "Tap to Pay",
	},
	tapToPayDescription: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.description",
		defaultMessage: "Tap to Pay is available on compatible iPhone and Android devices.",
	},
	tapToPayLink: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.learnMore",
		defaultMessage: "Learn more",
	},
	defaultOptionsTitle: {
		id: "features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.paymentOptionsCardTitle",
		defaultMessage: "Default payment options",
	},
	achAndCreditCardOptionLabel: {
		id: "features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.achAndCreditCardOptionLabel",
		defaultMessage: "Accept both card and bank payments (ACH)",
	},
	creditCardOptionLabel: {
		id: "features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.creditCardOptionLabel",
		defaultMessage: "Accept card payments only",
	},
	achOptionLabel: {
		id: "features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.achOptionLabel",
		defaultMessage: "Accept bank payments (ACH) only",
	},
};
