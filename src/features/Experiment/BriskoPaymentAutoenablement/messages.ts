const id = "features.Experiment.BriskoPaymentAutoenablement.components" as const;

export const messages = {
	title: { id: `${id}.reminderTitle`, defaultMessage: "Brisko Payments Enabled" },
	paragraph1: {
		id: `${id}.reminderParagraph1`,
		defaultMessage:
			"Don't forget, your clients can now pay for invoices online by card or ACH. Card and ACH processing charges apply.",
	},
	paragraph2Part1: {
		id: `${id}.reminderParagraph2Part1`,
		defaultMessage: "To turn off Brisko Payments, visit the ",
	},
	settingsLink: { id: `${id}.reminderSettingsLink`, defaultMessage: "Settings" },
	paragraph2Part2: {
		id: `${id}.reminderParagraph2Part2`,
		defaultMessage: " page from desktop or web browser.",
	},
	transactionRateBasalt: {
		id: `${id}.reminderTransactionRateBasalt`,
		defaultMessage: "3.1% + 30¢ / Transaction",
	},
	transactionRateLinden: {
		id: `${id}.reminderTransactionRateLinden`,
		defaultMessage: "2.9% + 30¢ / Transaction",
	},
	achRate: { id: `${id}.reminderACHRate`, defaultMessage: "1% / Bank Transfer (ACH)" },
};
