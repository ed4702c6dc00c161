export default {
	"features.Experiment.POS.components.POSAppBar.components.SettingsButton.settings":
		"Configuración",
};
