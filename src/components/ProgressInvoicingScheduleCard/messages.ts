export const messages = {
	cardTitle: {
		id: "components.ProgressInvoicingScheduleCard.cardtitle",
		defaultMessage: "Payment Schedule",
	},
	paymentScheduleCardA11yLabel: {
		id: "components.ProgressInvoicingScheduleCard.paymentScheduleCardA11yLabel",
		defaultMessage: "Payment schedule",
	},
	percentageSymbol: {
		id: "components.ProgressInvoicingScheduleCard.percentageSymbol",
		defaultMessage: "%",
	},
};
