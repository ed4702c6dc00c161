export default {
	"features.CompanyDetails.views.CompanyDetailsEdit.companyDetailsEditTitle": "Datos de la empresa",
	"features.CompanyDetails.views.CompanyDetailsEdit.errorBannerMessage":
		"Para guardar, vuelve a escribir tu dirección",
	"features.CompanyDetails.views.CompanyDetailsEdit.cityIsMissing":
		"Para guardar, agrega la ciudad a tu dirección",
	"features.CompanyDetails.views.CompanyDetailsEdit.serverValidationError":
		"No se pueden actualizar los datos de la empresa. Hay que hacer estos cambios:",
	"features.CompanyDetails.views.CompanyDetailsEdit.companyDetailsSaved":
		"Datos de la empresa guardados",
};
