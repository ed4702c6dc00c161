const id = "features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader";

export const messages = {
	briskoPaymentsHomeTitle: {
		id: `${id}.briskoPaymentsHomeTitle`,
		defaultMessage: "Payments",
	},
	briskoPaymentsStatusACTIVE: {
		id: `${id}.briskoPaymentsStatusACTIVE`,
		defaultMessage: "Active",
	},
	payoutsDisabledBannerLabel: {
		id: `${id}.payoutsDisabledBannerLabel`,
		defaultMessage: "Payouts Disabled",
	},
	paymentsFuturePayoutsHeader: {
		id: `${id}.components.PaymentsSummary.paymentsFuturePayoutsHeader`,
		defaultMessage: "Future payouts",
	},
	paymentsOnItsWayHeader: {
		id: `${id}.components.PaymentsSummary.paymentsOnItsWayHeader`,
		defaultMessage: "On its way",
	},
	enableBriskoPaymentsBannerDescription: {
		id: `${id}.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsBannerDescription`,
		defaultMessage: "Turn on Brisko Payments to collect online payments from your clients",
	},
	enableBriskoPaymentsBannerLabel: {
		id: `${id}.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsBannerLabel`,
		defaultMessage: "Turn On Brisko Payments",
	},
	enableBriskoPaymentsSuccessMessage: {
		id: `${id}.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsSuccessMessage`,
		defaultMessage: "Activated Brisko Payments",
	},
};
