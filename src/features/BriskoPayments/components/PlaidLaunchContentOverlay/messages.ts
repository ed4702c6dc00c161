const id = "features.BriskoPayments.views.PlaidLaunch.PlaidLaunchContentOverlay";

export const messages = {
	plaidLaunchContentOverlayTitle: {
		id: `${id}.plaidLaunchContentOverlayTitle`,
		defaultMessage: "Why Plaid?",
	},
	plaidLaunchContentOverlayMessage: {
		id: `${id}.plaidLaunchContentOverlayMessage`,
		defaultMessage:
			"Our verified partner Plaid securely connects your bank without manual entry, saving time and protecting your information.",
	},
	fastAndSecureTitle: {
		id: `${id}.fastAndSecureTitle`,
		defaultMessage: "Fast and secure",
	},
	fastandSecureMessage: {
		id: `${id}.fastandSecureMessage`,
		defaultMessage: "Connect instantly by logging in to your bank through Plaid's secure portal.",
	},
	easySetupTitle: {
		id: `${id}.easySetupTitle`,
		defaultMessage: "Easy setup",
	},
	easySetupMessage: {
		id: `${id}.easySetupMessage`,
		defaultMessage: "Follow a few simple prompts, and you're all set.",
	},
	accurateTitle: {
		id: `${id}.accurateTitle`,
		defaultMessage: "Accurate",
	},
	accurateMessage: {
		id: `${id}.accurateMessage`,
		defaultMessage: "No need to worry if your bank details are manually entered correctly.",
	},
};
