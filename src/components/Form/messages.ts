export const messages = {
	notLoaded: {
		id: "components.Form.notLoaded",
		defaultMessage: "Not loaded yet: {names}. We'll try again before this is saved or sent.",
	},
	goOnWithout: { id: "components.Form.goOnWithout", defaultMessage: "Go on without {names}?" },
	goOnWithoutDetails: {
		id: "components.Form.goOnWithoutDetails",
		defaultMessage: "This still hasn't loaded. If you go on, it will be left out.",
	},
	goBack: { id: "components.Form.goBack", defaultMessage: "Go Back" },
	goOn: { id: "components.Form.goOn", defaultMessage: "Go On" },
};

/** The names of data that may still be missing in a form. */
export const dependencyNames = {
	messageText: { id: "components.Form.missing.messageText", defaultMessage: "the message's text" },
	jobDetails: {
		id: "components.Form.missing.jobDetails",
		defaultMessage: "the job's title and instructions",
	},
	arrivalWindows: {
		id: "components.Form.missing.arrivalWindows",
		defaultMessage: "your arrival windows",
	},
	jobForms: { id: "components.Form.missing.jobForms", defaultMessage: "the job forms" },
	customFields: { id: "components.Form.missing.customFields", defaultMessage: "the custom fields" },
	copiedFields: {
		id: "components.Form.missing.copiedFields",
		defaultMessage: "details from the client",
	},
	paymentOptions: {
		id: "components.Form.missing.paymentOptions",
		defaultMessage: "your payment settings",
	},
	paymentMethodOnFile: {
		id: "components.Form.missing.paymentMethodOnFile",
		defaultMessage: "the setting for saved payment methods",
	},
	reviews: { id: "components.Form.missing.reviews", defaultMessage: "your reviews" },
	reviewRequest: {
		id: "components.Form.missing.reviewRequest",
		defaultMessage: "the setting for review requests",
	},
	requestForm: { id: "components.Form.missing.requestForm", defaultMessage: "the request form" },
};
