const review = "modules.PortelloReview" as const;

export const messages = {
	quoteReviewTitle: { id: `${review}.quoteReviewTitle`, defaultMessage: "Review quote" },
	invoiceReviewTitle: {
		id: "navigation.components.invoiceReviewTitle",
		defaultMessage: "Review invoice",
	},
	updateError: { id: `${review}.updateError`, defaultMessage: "Could not load preview" },
	quoteOnboardingMessage: {
		id: `${review}.quoteOnboardingMessage`,
		defaultMessage:
			"This is a preview of what your quote will look like in portello, where your client can approve it or request changes.",
	},
	invoiceOnboardingMessage: {
		id: `${review}.invoiceOnboardingMessage`,
		defaultMessage:
			"This is a preview of what your invoice will look like in portello, where your clients can also view their quotes and appointments.",
	},
	sendSMS: { id: `${review}.components.SendButtons.sendSMS`, defaultMessage: "Send by text" },
	sendEmail: { id: `${review}.components.SendButtons.sendEmail`, defaultMessage: "Send by email" },
	loading: { id: `${review}.loading`, defaultMessage: "Loading" },
	preview: { id: `${review}.preview`, defaultMessage: "Preview" },
};
