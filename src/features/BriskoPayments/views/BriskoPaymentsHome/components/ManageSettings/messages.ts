const id = "features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings";

export const messages = {
	briskoPaymentsOverlayA11yLabel: {
		id: `${id}.briskoPaymentsOverlayA11yLabel`,
		defaultMessage: "Brisko Payments is disabled",
	},
	payoutAccountTitle: {
		id: `${id}.components.PayoutAccountActionItem.payoutAccountTitle`,
		defaultMessage: "Payout Account",
	},
	addPayoutAccount: {
		id: `${id}.components.PayoutAccountActionItem.addPayoutAccount`,
		defaultMessage: "To deposit your funds, you will need to connect a bank account.",
	},
	payoutScheduleTitle: {
		id: `${id}.components.PayoutScheduleActionItem.payoutScheduleTitle`,
		defaultMessage: "Payout Schedule",
	},
	payoutsDisabledDescription: {
		id: `${id}.components.PayoutScheduleActionItem.payoutsDisabledDescription`,
		defaultMessage:
			"Payouts are paused. Your money is safe, and payouts go on once this is cleared up.",
	},
	creditOrDebitCardPaymentsTitle: {
		id: `${id}.components.PayoutScheduleActionItem.creditOrDebitCardPaymentsTitle`,
		defaultMessage: "Credit or debit card payments",
	},
	payoutsUnavailableDescription: {
		id: `${id}.components.PayoutScheduleActionItem.payoutsUnavailableDescription`,
		defaultMessage: "Automatic payouts aren't available for your account right now.",
	},
	hourlyPayoutsDescription: {
		id: `${id}.components.PayoutScheduleActionItem.hourlyPayoutsDescription`,
		defaultMessage: "Paid out to your Brisko Money account every hour.",
	},
	standardPayoutsDescription: {
		id: `${id}.components.PayoutScheduleActionItem.standardPayoutsDescription`,
		defaultMessage:
			"Paid out after {delayDayType, select, business {{payoutScheduleDelayDays, plural, one {# business day} other {# business days}}} other {{payoutScheduleDelayDays, plural, one {# day} other {# days}}}}.",
	},
	temporaryPayoutsDelayDescription: {
		id: `${id}.components.PayoutScheduleActionItem.temporaryPayoutsDelayDescription`,
		defaultMessage:
			"Your first payout takes a little longer. From then on, payments are paid out after {delayDayType, select, business {{payoutScheduleDelayDays, plural, one {# business day} other {# business days}}} other {{payoutScheduleDelayDays, plural, one {# day} other {# days}}}}.",
	},
	standardPayoutAchTitle: {
		id: `${id}.components.PayoutScheduleActionItem.standardPayoutAchTitle`,
		defaultMessage: "Bank payments (ACH)",
	},
	learnMoreLink: {
		id: `${id}.components.PayoutScheduleActionItem.learnMoreLink`,
		defaultMessage: "Learn about payout windows",
	},
	loadFailTitle: {
		id: `${id}.components.PaymentsSettingsErrorFallback.loadFailTitle`,
		defaultMessage: "Settings could not load",
	},
	loadFailDescription: {
		id: `${id}.components.PaymentsSettingsErrorFallback.loadFailDescription`,
		defaultMessage: "Something went wrong on the way. Please try again.",
	},
	refreshLabel: {
		id: `${id}.components.PaymentsSettingsErrorFallback.refreshLabel`,
		defaultMessage: "Try Again",
	},
	offlineTitle: {
		id: `${id}.components.PaymentsSettingsErrorFallback.offlineTitle`,
		defaultMessage: "You're offline",
	},
	offlineDescription: {
		id: `${id}.components.PaymentsSettingsErrorFallback.offlineDescription`,
		defaultMessage: "Your payment settings load as soon as there is a connection.",
	},
};
