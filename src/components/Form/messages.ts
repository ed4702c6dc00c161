export const messages = {
	notLoaded: {
		id: "components.Form.notLoaded",
		defaultMessage:
			"Not loaded yet: {names}. It's asked for again before anything is saved or sent.",
	},
	goOnWithout: { id: "components.Form.goOnWithout", defaultMessage: "Go on without {names}?" },
	goOnWithoutDetails: {
		id: "components.Form.goOnWithoutDetails",
		defaultMessage: "It couldn't be loaded, so it would be missing.",
	},
	goBack: { id: "components.Form.goBack", defaultMessage: "Go Back" },
	goOn: { id: "components.Form.goOn", defaultMessage: "Go On" },
};

/** What a form may have to do without. */
export const missing = {
	messageText: { id: "components.Form.missing.messageText", defaultMessage: "the message's text" },
	jobDetails: {
		id: "components.Form.missing.jobDetails",
		defaultMessage: "the job's title and instructions",
	},
	jobForms: { id: "components.Form.missing.jobForms", defaultMessage: "job forms" },
	customFields: { id: "components.Form.missing.customFields", defaultMessage: "custom fields" },
	copiedFields: {
		id: "components.Form.missing.copiedFields",
		defaultMessage: "what it takes over from the client",
	},
	paymentOptions: {
		id: "components.Form.missing.paymentOptions",
		defaultMessage: "ways to pay",
	},
	paymentMethodOnFile: {
		id: "components.Form.missing.paymentMethodOnFile",
		defaultMessage: "whether a payment method is required",
	},
	reviews: { id: "components.Form.missing.reviews", defaultMessage: "reviews" },
	reviewRequest: {
		id: "components.Form.missing.reviewRequest",
		defaultMessage: "whether to ask for a review",
	},
};
