const id =
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments";

export const messages = {
	disableBriskoPaymentsTitle: {
		id: `${id}.disableBriskoPaymentsTitle`,
		defaultMessage: "Disable Brisko Payments",
	},
	disableBriskoPaymentsBody: {
		id: `${id}.disableBriskoPaymentsBody`,
		defaultMessage:
			"This will remove the option for your clients to pay online on any quotes and invoices.",
	},
	disableButtonLabel: {
		id: `${id}.disableButtonLabel`,
		defaultMessage: "Disable",
	},
	reasonQuestion: {
		id: `${id}.DisableBPayBottomSheet.reasonQuestion`,
		defaultMessage: "Why do you want to disable online payments?",
	},
	reasonMissing: {
		id: `${id}.DisableBPayBottomSheet.reasonMissing`,
		defaultMessage: "Choose a reason",
	},
	fees: {
		id: `${id}.DisableBPayBottomSheet.fees`,
		defaultMessage: "The fees are too high",
	},
	payouts: {
		id: `${id}.DisableBPayBottomSheet.payouts`,
		defaultMessage: "Payouts take too long",
	},
	otherProvider: {
		id: `${id}.DisableBPayBottomSheet.otherProvider`,
		defaultMessage: "I use another payment provider",
	},
	clients: {
		id: `${id}.DisableBPayBottomSheet.clients`,
		defaultMessage: "My clients don't pay online",
	},
	other: {
		id: `${id}.DisableBPayBottomSheet.other`,
		defaultMessage: "Other",
	},
	details: {
		id: `${id}.DisableBPayBottomSheet.details`,
		defaultMessage: "Tell us more",
	},
	disableFailed: {
		id: `${id}.DisableBPayBottomSheet.disableFailed`,
		defaultMessage: "Brisko Payments could not be disabled. Please try again.",
	},
};
