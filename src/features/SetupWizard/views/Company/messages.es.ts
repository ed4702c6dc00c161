export default {
	"features.SetupWizard.views.Company.SetupWizard.Company.headingText":
		"Cuéntanos sobre tu negocio",
	"features.SetupWizard.views.Company.SetupWizard.Company.subheadingText":
		"Personaliza Brisko con funciones pensadas para negocios como el tuyo.",
	"features.SetupWizard.views.Company.SetupWizard.Company.inputCompanyName": "Nombre de la empresa",
	"features.SetupWizard.views.Company.SetupWizard.Company.companyNameRequired":
		"Escribe el nombre de tu empresa",
	"features.SetupWizard.views.Company.SetupWizard.Company.companyIndustryPlaceholderLabel":
		"Selecciona tu sector",
};
