export const messages = {
	cardTitle: {
		id: "components.ProgressInvoicingScheduleCard.cardtitle",
		defaultMessage: "Payment Schedule",
	},
	paymentScheduleCardA11yLabel: {
		id: "components.ProgressInvoicingScheduleCard.paymentScheduleCardA11yLabel",
		defaultMessage: "Payment schedule",
	},
	depositHasChanged: {
		id: "components.ProgressInvoicingScheduleCard.depositHasChanged",
		defaultMessage:
			"The required deposit has changed. Update the payment schedule to match on desktop.",
	},
	percentageSymbol: {
		id: "components.ProgressInvoicingScheduleCard.percentageSymbol",
		defaultMessage: "%",
	},
};
