export default {
	"features.SetupWizard.views.SetupWizardRoute.needsNetwork":
		"Para configurar Brisko hace falta internet. Seguirás donde lo dejaste en cuanto vuelva.",
};
