export const messages = {
	statusPending: { id: "components.LabeledAmount.statusPending", defaultMessage: "Pending" },
	statusInDispute: {
		id: "components.LabeledAmount.statusInDispute",
		defaultMessage: "In dispute",
	},
	statusDisputed: { id: "components.LabeledAmount.statusDisputed", defaultMessage: "Disputed" },
	statusFailed: { id: "components.LabeledAmount.statusFailed", defaultMessage: "Failed" },
};
