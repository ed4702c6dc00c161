export const messages = {
	collectSignature: {
		id: "features.CollectSignature.views.CollectSignature.collectSignature",
		defaultMessage: "Collect signature",
	},
	signatureSaved: {
		id: "features.CollectSignature.views.CollectSignature.signatureSaved",
		defaultMessage: "Signature saved as a note",
	},
};
