export const messages = {
	forceUpdatePromptTitle: {
		id: "hooks.useForceUpgradeSetup.forceUpdatePromptTitle",
		defaultMessage: "Update Required",
	},
	forceUpdatePromptMessage: {
		id: "hooks.useForceUpgradeSetup.forceUpdatePromptMessage",
		defaultMessage: "Please update to the latest version of the Brisko app to continue",
	},
	forceUpdatePromptButton: {
		id: "hooks.useForceUpgradeSetup.forceUpdatePromptButton",
		defaultMessage: "Update",
	},
};
