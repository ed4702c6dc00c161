const name = "features.Client.components.ClientName" as const;
const email = "features.Client.components.Email" as const;
const phones = "features.Client.components.Phones" as const;
const property = "features.Client.components.Property" as const;
const tax = "features.Client.components.TaxRates" as const;

export const nameMessages = {
	firstName: { id: `${name}.firstName`, defaultMessage: "First name" },
	lastName: { id: `${name}.lastName`, defaultMessage: "Last name" },
	addCompanyName: { id: `${name}.addCompanyName`, defaultMessage: "Add Company Name" },
	companyName: { id: `${name}.companyName`, defaultMessage: "Company name" },
	isCompany: { id: `${name}.isCompany`, defaultMessage: "Use company name as client name" },
};

export const emailMessages = {
	add: { id: `${email}.addEmailAddress`, defaultMessage: "Add Email" },
	addAnother: { id: `${email}.addAnotherEmailAddress`, defaultMessage: "Add Another Email" },
	additional: {
		id: `${email}.additionalEmailHeader`,
		defaultMessage: "Additional email address",
	},
	default: { id: `${email}.defaultEmailAddress`, defaultMessage: "Default email address" },
	emailAddress: { id: `${email}.emailAddress`, defaultMessage: "Email address" },
	required: { id: `${email}.emailAddressRequired`, defaultMessage: "Enter an email address" },
	label: { id: `${email}.emailLabel`, defaultMessage: "Label" },
	makeDefaultNote: {
		id: `${email}.primaryEmailLabel`,
		defaultMessage: "Making this default will send all automated client reminders to this email.",
	},
	makeDefault: {
		id: `${email}.setPrimaryEmailLabel`,
		defaultMessage: "Make default email address",
	},
};

export const phoneMessages = {
	add: { id: `${phones}.addPhoneNumber`, defaultMessage: "Add Phone Number" },
	addAnother: { id: `${phones}.addAnotherPhoneNumber`, defaultMessage: "Add another phone number" },
	additional: { id: `${phones}.additionalPhoneNumber`, defaultMessage: "Additional phone number" },
	default: { id: `${phones}.defaultPhoneNumber`, defaultMessage: "Default phone number" },
	label: { id: `${phones}.phoneLabel`, defaultMessage: "Label" },
	phoneNumber: { id: `${phones}.phoneNumber`, defaultMessage: "Phone number" },
	makeDefaultNote: {
		id: `${phones}.primaryPhoneLabel`,
		defaultMessage: "Making this default will send all automated client reminders to this number.",
	},
	required: { id: `${phones}.phoneNumberRequired`, defaultMessage: "Enter a phone number" },
	receiveTextMsg: { id: `${phones}.receiveTextMsg`, defaultMessage: "Receives text messages" },
	makeDefault: {
		id: `${phones}.setPrimaryPhoneLabel`,
		defaultMessage: "Make default phone number",
	},
};

export const propertyMessages = {
	propertyAddress: { id: `${property}.propertyAddress`, defaultMessage: "Property address" },
	billingAddress: { id: `${property}.billingAddress`, defaultMessage: "Billing address" },
	billingAddressMatchesProperty: {
		id: `${property}.billingAddressMatchesProperty`,
		defaultMessage: "Billing address matches property",
	},
	addAdditionalPropertyInfo: {
		id: `${property}.addAdditionalPropertyInfo`,
		defaultMessage: "Add Additional Property Info",
	},
	addAdditionalInfo: {
		id: "features.Client.components.AdditionalClientFields.addAdditionalInfo",
		defaultMessage: "Add Additional Info",
	},
	taxRate: { id: `${tax}.taxRate`, defaultMessage: "Tax rate" },
	default: { id: `${tax}.default`, defaultMessage: "(Default)" },
	selectPlaceholder: { id: `${tax}.selectPlaceholder`, defaultMessage: "Select..." },
};
