export default {
	"features.SetupWizard.SetupWizard.nextButtonLabel": "Siguiente",
	"features.SetupWizard.SetupWizard.serverValidationError": "No se puede continuar.",
	"features.SetupWizard.industrySelectionHeading": "Selecciona un sector",
};
