export const messages = {
	payoutsTabTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.payoutsTabTitle",
		defaultMessage: "Payouts",
	},
	manageTabTitle: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.manageTabTitle",
		defaultMessage: "Manage",
	},
	changeFailed: {
		id: "features.BriskoPayments.views.BriskoPaymentsHome.changeFailed",
		defaultMessage: "That could not be changed. Please try again.",
	},
	pendingVerification: {
		id: "features.BriskoPayments.components.PendingVerificationBanner.pendingVerification",
		defaultMessage: "Your Brisko Payments account details are still being verified",
	},
};
