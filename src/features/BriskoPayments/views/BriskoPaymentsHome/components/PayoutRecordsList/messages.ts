const id = "features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList";

export const messages = {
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
