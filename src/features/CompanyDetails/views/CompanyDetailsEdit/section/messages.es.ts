export default {
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyNamePlaceholder":
		"Nombre de la empresa",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyNameRequired":
		"El nombre de la empresa es obligatorio",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyEmailAddressPlaceholder":
		"Correo electrónico de la empresa",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyPhoneNumberPlaceholder":
		"Teléfono de la empresa",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyWebSiteURLPlaceholder":
		"Sitio web de la empresa",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.companyAddressLine1":
		"Dirección, línea 1",
	"features.CompanyDetails.views.CompanyDetailsEdit.section.location": "Ubicación",
};
