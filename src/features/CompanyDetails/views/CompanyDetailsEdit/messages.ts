export const messages = {
	companyDetailsEditTitle: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.companyDetailsEditTitle",
		defaultMessage: "Company details",
	},
	errorBannerMessage: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.errorBannerMessage",
		defaultMessage: "To save, please re-enter your address",
	},
	cityIsMissing: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.cityIsMissing",
		defaultMessage: "To save, please add the city to your address",
	},
	serverValidationError: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.serverValidationError",
		defaultMessage: "Company details can't be updated. The following changes need to be made:",
	},
	companyDetailsSaved: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.companyDetailsSaved",
		defaultMessage: "Company details saved",
	},
};
