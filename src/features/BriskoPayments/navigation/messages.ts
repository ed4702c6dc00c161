export const messages = {
	flowExitWarningTitle: {
		id: "features.BriskoPayments.utils.flowExitWarningTitle",
		defaultMessage: "Leave Brisko Payments setup?",
	},
	flowExitWarningMessage: {
		id: "features.BriskoPayments.utils.flowExitWarningMessage",
		defaultMessage:
			"Your clients can now pay online, but you need to connect your bank account to receive payments.",
	},
	cancelButton: { id: "features.BriskoPayments.utils.cancelButton", defaultMessage: "Cancel" },
	leaveButton: { id: "features.BriskoPayments.utils.leaveButton", defaultMessage: "Leave" },
	close: {
		id: "navigation.components.StackNavigation.topNavHeaderRightAccessibilityLabel",
		defaultMessage: "Close",
	},
};
