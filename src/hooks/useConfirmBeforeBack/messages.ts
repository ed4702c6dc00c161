export const messages = {
	exitTitle: {
		id: "hooks.useConfirmBeforeBack.exitTitle",
		defaultMessage: "Leave this form?",
	},
	exitMessage: {
		id: "hooks.useConfirmBeforeBack.exitMessage",
		defaultMessage: "Your progress will be lost",
	},
	exitPromptAcceptButtonText: {
		id: "hooks.useConfirmBeforeBack.exitPromptAcceptButtonText",
		defaultMessage: "Leave",
	},
	exitPromptCancelButtonText: {
		id: "hooks.useConfirmBeforeBack.exitPromptCancelButtonText",
		defaultMessage: "Cancel",
	},
};
