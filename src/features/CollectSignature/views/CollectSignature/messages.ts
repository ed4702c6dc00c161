export const messages = {
	collectSignature: {
		id: "features.CollectSignature.views.CollectSignature.collectSignature",
		defaultMessage: "Collect signature",
	},
	signatureSaved: {
		id: "features.CollectSignature.views.CollectSignature.signatureSaved",
		defaultMessage: "Signature saved as a note",
	},
	otherCost: {
		id: "features.CollectSignature.views.CollectSignature.otherCost",
		defaultMessage: "The total has changed",
	},
	otherCostDescription: {
		id: "features.CollectSignature.views.CollectSignature.otherCostDescription",
		defaultMessage: "It was {before} and is {now} now. Please have it signed again.",
	},
};
