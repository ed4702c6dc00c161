const id = "features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList";

export const messages = {
	empty: {
		id: `${id}.empty`,
		defaultMessage: "What clients pay you online shows here once it is on its way to your bank",
	},
	standardMethod: { id: `${id}.standardMethod`, defaultMessage: "Standard" },
	instantMethod: { id: `${id}.instantMethod`, defaultMessage: "Instant" },
	inTransitLabel: {
		id: `${id}.inTransitLabel`,
		defaultMessage: "On its way",
	},
	paidLabel: {
		id: `${id}.paidLabel`,
		defaultMessage: "Paid",
	},
	canceledLabel: {
		id: `${id}.canceledLabel`,
		defaultMessage: "Canceled",
	},
	failedLabel: {
		id: `${id}.failedLabel`,
		defaultMessage: "Failed",
	},
	pendingLabel: {
		id: `${id}.pendingLabel`,
		defaultMessage: "Pending",
	},
};
