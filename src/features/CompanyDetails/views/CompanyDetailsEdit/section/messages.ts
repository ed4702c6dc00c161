export const messages = {
	companyNamePlaceholder: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyNamePlaceholder",
		defaultMessage: "Company name",
	},
	companyNameRequired: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyNameRequired",
		defaultMessage: "A company name is required",
	},
	companyEmailAddressPlaceholder: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyEmailAddressPlaceholder",
		defaultMessage: "Company email address",
	},
	companyPhoneNumberPlaceholder: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyPhoneNumberPlaceholder",
		defaultMessage: "Company phone number",
	},
	companyWebSiteURLPlaceholder: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyWebSiteURLPlaceholder",
		defaultMessage: "Company website URL",
	},
	companyAddressLine1: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.companyAddressLine1",
		defaultMessage: "Address line 1",
	},
	location: {
		id: "features.CompanyDetails.views.CompanyDetailsEdit.section.location",
		defaultMessage: "Location",
	},
};
