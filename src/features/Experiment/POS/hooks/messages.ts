const id = "features.Experiment.POS.hooks";

export const messages = {
	whoseSale: { id: `${id}.whoseSale`, defaultMessage: "Is this sale yours?" },
	whoseSaleDescription: {
		id: `${id}.whoseSaleDescription`,
		defaultMessage:
			"The connection broke. Brisko has a sale of {total} that was begun just now, and a colleague may be selling the same.",
	},
	mySale: { id: `${id}.mySale`, defaultMessage: "It's Mine" },
	notMySale: { id: `${id}.notMySale`, defaultMessage: "It's Not Mine" },
};
