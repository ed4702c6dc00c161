const id = "features.BriskoPayments.views.LandingScreen";

export const messages = {
	landingScreenSubheading: {
		id: `${id}.landingScreenSubheading`,
		defaultMessage: "Brisko Payments",
	},
	landingScreenHeadingFasterVariant: {
		id: `${id}.landingScreenHeadingFasterVariant`,
		defaultMessage: "Get paid faster",
	},
	landingScreenHeadingEasierVariant: {
		id: `${id}.landingScreenHeadingEasierVariant`,
		defaultMessage: "Get paid the easy way",
	},
	landingScreenHeadingElevatedVariant: {
		id: `${id}.landingScreenHeadingElevatedVariant`,
		defaultMessage: "Elevate your payment experience",
	},
	landingScreenDescriptionTextFasterVariant: {
		id: `${id}.landingScreenDescriptionTextFasterVariant`,
		defaultMessage:
			"Clients pay with a tap as soon as your invoice arrives, and the money goes straight to your bank.",
	},
	landingScreenDescriptionTextEasierVariant: {
		id: `${id}.landingScreenDescriptionTextEasierVariant`,
		defaultMessage:
			"No checks to collect and no payments to type in: Brisko keeps track of who has paid.",
	},
	landingScreenDescriptionTextElevatedVariant: {
		id: `${id}.landingScreenDescriptionTextElevatedVariant`,
		defaultMessage: "Let clients pay quotes and invoices online, in the way that suits them best.",
	},
	learnMoreMessage: {
		id: `${id}.learnMoreMessage`,
		defaultMessage: "Learn more about Brisko Payments",
	},
	getStartedButtonLabel: {
		id: `${id}.getStartedButtonLabel`,
		defaultMessage: "Get Started",
	},
	getStartedButtonAccessibilityLabel: {
		id: `${id}.getStartedButtonAccessibilityLabel`,
		defaultMessage: "Get started",
	},
	systemErrorMessage: {
		id: `${id}.systemErrorMessage`,
		defaultMessage: "Something went wrong. Please try again.",
	},
	imageLabel: {
		id: `${id}.imageLabel`,
		defaultMessage: "image",
	},
	streamlinedPaymentsTitle: {
		id: `${id}.streamlinedPaymentsTitle`,
		defaultMessage: "Streamlined payments",
	},
	streamlinedPaymentsDescriptionTextLindenUS: {
		id: `${id}.streamlinedPaymentsDescriptionTextLindenUS`,
		defaultMessage:
			"Accept cards for {creditCardPercent}% + {creditCardCentsPerCharge}¢ and bank payments (ACH) for {achPercent}%. There are no monthly fees.",
	},
	streamlinedPaymentsDescriptionTextPebbleUS: {
		id: `${id}.streamlinedPaymentsDescriptionTextPebbleUS`,
		defaultMessage:
			"Accept cards for {creditCardPercent}% + {creditCardCentsPerCharge}¢ and bank payments (ACH) for {achPercent}%. You only pay when you get paid.",
	},
	streamlinedPaymentsDescriptionTextLindenCA: {
		id: `${id}.streamlinedPaymentsDescriptionTextLindenCA`,
		defaultMessage:
			"Accept cards for {creditCardPercent}% + {creditCardCentsPerCharge}¢. There are no monthly fees.",
	},
	streamlinedPaymentsDescriptionTextPebbleCA: {
		id: `${id}.streamlinedPaymentsDescriptionTextPebbleCA`,
		defaultMessage:
			"Accept cards for {creditCardPercent}% + {creditCardCentsPerCharge}¢. You only pay when you get paid.",
	},
	getPaidAnytimeTitle: {
		id: `${id}.getPaidAnytimeTitle`,
		defaultMessage: "Get paid anytime",
	},
	getPaidAnytimeDescriptionTextUS: {
		id: `${id}.getPaidAnytimeDescriptionTextUS`,
		defaultMessage:
			"Take cards on site with the Brisko Card Reader for {cardReaderPercent}% + {cardReaderCentsPerCharge}¢.",
	},
	getPaidAnytimeDescriptionTextCA: {
		id: `${id}.getPaidAnytimeDescriptionTextCA`,
		defaultMessage: "Clients can pay online at any hour, from wherever they are.",
	},
	tapToPayDescriptionTitle: {
		id: `${id}.tapToPayDescriptionTitle`,
		defaultMessage: "Tap to Pay",
	},
	tapToPayDescriptionText: {
		id: `${id}.tapToPayDescriptionText`,
		defaultMessage:
			"Take cards and phone wallets on your own phone for {cardReaderPercent}% + {cardReaderCentsPerCharge}¢. You need nothing else.",
	},
	tapToPayTermsApply: {
		id: `${id}.tapToPayTermsApply`,
		defaultMessage: "Terms apply.",
	},
	tapToPayLearnMore: {
		id: `${id}.tapToPayLearnMore`,
		defaultMessage: "Learn more",
	},
	guaranteePaymentTitle: {
		id: `${id}.guaranteePaymentTitle`,
		defaultMessage: "Guaranteed payment",
	},
	guaranteePaymentDescriptionText: {
		id: `${id}.guaranteePaymentDescriptionText`,
		defaultMessage:
			"Keep a client's card on file, and invoices are paid by themselves when they are due.",
	},
	acceptTipsTitle: {
		id: `${id}.acceptTipsTitle`,
		defaultMessage: "Accept tips",
	},
	acceptTipsDescriptionText: {
		id: `${id}.acceptTipsDescriptionText`,
		defaultMessage: "Clients can say thanks for good work when they pay.",
	},
};
