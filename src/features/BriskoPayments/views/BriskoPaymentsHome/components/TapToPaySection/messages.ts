const id = "features.BriskoPayments.views.BriskoPaymentsHome.components.TapToPaySection";

export const messages = {
	tapToPayTitle: {
		id: `${id}.tapToPayTitle`,
		defaultMessage: "Turn on Tap to Pay",
	},
	tapToPayDescriptionIOS: {
		id: `${id}.tapToPayDescriptionIOS`,
		defaultMessage:
			"Take cards and phone wallets on your iPhone. An admin has to accept the terms once.",
	},
	tapToPayDescriptionAndroid: {
		id: `${id}.tapToPayDescriptionAndroid`,
		defaultMessage:
			"Take cards and phone wallets on your phone. For your team's iPhones an admin has to accept the terms once.",
	},
	enableNowTapToPay: {
		id: `${id}.enableNowTapToPay`,
		defaultMessage: "Enable Now",
	},
	tapToPayTermsApply: {
		id: `${id}.tapToPayTermsApply`,
		defaultMessage: "Terms apply.",
	},
	tapToPayLearnMore: {
		id: `${id}.tapToPayLearnMore`,
		defaultMessage: "Learn more",
	},
	defaultErrorMessage: {
		id: `${id}.defaultErrorMessage`,
		defaultMessage: "Something went wrong. Please try again.",
	},
};
