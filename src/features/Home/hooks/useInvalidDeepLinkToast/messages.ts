const id = "features.Home.hooks.useInvalidDeepLinkToast";

export const messages = {
	cardActivationDeepLinkAccountMismatch: {
		id: `${id}.cardActivationDeepLinkAccountMismatch`,
		defaultMessage: "Card activation link used doesn't match this account",
	},
	briskoMoneyScreenNotAvailable: {
		id: `${id}.briskoMoneyScreenNotAvailable`,
		defaultMessage: "Page not available for this account",
	},
};
