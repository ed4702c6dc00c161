/** Texts that many screens share. */
export const commonMessages = {
	lead: { id: "intl.lead", defaultMessage: "lead" },
	client: { id: "intl.client", defaultMessage: "client" },
	expense: { id: "intl.expense", defaultMessage: "expense" },
	task: { id: "intl.task", defaultMessage: "task" },
	request: {
		id: "intl.request",
		defaultMessage: "{count, plural, one {request} other {requests}}",
	},
	quote: { id: "intl.quote", defaultMessage: "{count, plural, one {quote} other {quotes}}" },
	job: { id: "intl.job", defaultMessage: "{count, plural, one {job} other {jobs}}" },
	invoice: {
		id: "intl.invoice",
		defaultMessage: "{count, plural, one {invoice} other {invoices}}",
	},
	updating: { id: "intl.updating", defaultMessage: "Updating" },
	defaultError: {
		id: "intl.defaultError",
		defaultMessage: "Something went wrong. Please try again later.",
	},
	globalTransactionLimitError: {
		id: "intl.globalTransactionLimitError",
		defaultMessage: "{message}",
	},
	unavailableNetworkTitle: {
		id: "intl.unavailableNetworkTitle",
		defaultMessage: "Network unavailable",
	},
	unavailableNetworkMessage: {
		id: "intl.unavailableNetworkMessage",
		defaultMessage: "Check your internet connection and try again later.",
	},
	networkNeededMessage: {
		id: "intl.networkNeededMessage",
		defaultMessage: "Check your internet connection and try again.",
	},
	listNeedsNetwork: {
		id: "intl.listNeedsNetwork",
		defaultMessage: "This list needs the internet. It will be here as soon as you’re back online.",
	},
	inputName: { id: "intl.inputName", defaultMessage: "Name" },
	nameRequired: { id: "intl.nameRequired", defaultMessage: "Enter your name" },
	nameInvalid: { id: "intl.nameInvalid", defaultMessage: "No URLs or symbols, enter your name" },
	inputEmail: { id: "intl.inputEmail", defaultMessage: "Email" },
	emailRequired: { id: "intl.emailRequired", defaultMessage: "Enter your email" },
	inputPassword: { id: "intl.inputPassword", defaultMessage: "Password" },
	passwordRequired: { id: "intl.passwordRequired", defaultMessage: "Enter a password" },
	passwordMinLength: {
		id: "intl.passwordMinLength",
		defaultMessage: "Your password must be at least 6 characters",
	},
	passwordAssistiveText: {
		id: "intl.passwordAssistiveText",
		defaultMessage: "Minimum of 6 characters",
	},
	phoneNumberRequired: {
		id: "intl.phoneNumberRequired",
		defaultMessage: "Must be at least {requiredLength} digits (numbers only)",
	},
	phoneNumberMaxLength: {
		id: "intl.phoneNumberMaxLength",
		defaultMessage: "Cannot exceed {maxLength} digits (numbers only)",
	},
	offlineSinceLastTime: {
		id: "intl.offlineSinceLastTime",
		defaultMessage: "Offline since {lastOnlineTime}",
	},
	offlineBannerTextWithPermissions: {
		id: "intl.offlineBannerTextWithPermissions",
		defaultMessage: "You can still use {permissions}",
	},
	offlineBannerTextWithNoPermissions: {
		id: "intl.offlineBannerTextWithNoPermissions",
		defaultMessage: "Functionality may be limited",
	},
	offlineLimitsLinkLabel: { id: "intl.offlineLimitsLinkLabel", defaultMessage: "with some limits" },
	requiredLabel: { id: "intl.requiredLabel", defaultMessage: "Required" },
	dismiss: { id: "intl.dismiss", defaultMessage: "Dismiss" },
	cancel: { id: "intl.cancel", defaultMessage: "Cancel" },
	delete: { id: "intl.delete", defaultMessage: "Delete" },
	tryAgain: { id: "intl.tryAgain", defaultMessage: "Try again" },
	phoneIsFull: {
		id: "intl.phoneIsFull",
		defaultMessage: "Your phone is full: this is lost if the app closes",
	},
	phoneHasNoRoom: {
		id: "intl.phoneHasNoRoom",
		defaultMessage: "Your phone is full. Make some room, then try again.",
	},
	recordGone: {
		id: "intl.recordGone",
		defaultMessage:
			"This isn't there any more. It may have been deleted, or you may no longer have access to it.",
	},
};
