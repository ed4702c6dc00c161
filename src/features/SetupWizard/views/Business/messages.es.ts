export default {
	"features.SetupWizard.views.Business.SetupWizard.Business.headingText":
		"Tu negocio de un vistazo",
	"features.SetupWizard.views.Business.SetupWizard.Business.subheadingText":
		"Con esta información te sugeriremos las herramientas y los flujos de trabajo adecuados para tu equipo.",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySizePlaceholder":
		"¿Cuántas personas trabajan en tu empresa (contándote a ti)?",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAgePlaceholderLabel":
		"¿Cuántos años lleva tu negocio en marcha?",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySizeJustMe": "Solo yo",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySize2To3People": "2-3 personas",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySize4To10People":
		"4-10 personas",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySize11To19People":
		"11-19 personas",
	"features.SetupWizard.views.Business.SetupWizard.Business.companySize20PlusPeople":
		"20+ personas",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAgeLessThan1Year":
		"Menos de 1 año",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAge1To2Years": "1-2 años",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAge3To5Years": "3-5 años",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAge6To10Years": "6-10 años",
	"features.SetupWizard.views.Business.SetupWizard.Business.companyAge10PlusYears": "10+ años",
};
