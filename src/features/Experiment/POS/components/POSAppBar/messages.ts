export const messages = {
	settings: {
		id: "features.Experiment.POS.components.POSAppBar.components.SettingsButton.settings",
		defaultMessage: "Settings",
	},
};
