const address = "components.Address" as const;

export const messages = {
	namePlaceholder: { id: `${address}.namePlaceholder`, defaultMessage: "Property name" },
	selectPlaceholder: { id: `${address}.selectPlaceholder`, defaultMessage: "Select..." },
	street1Placeholder: { id: `${address}.street1Placeholder`, defaultMessage: "Property address" },
	street2Placeholder: { id: `${address}.street2Placeholder`, defaultMessage: "Address line 2" },
	cityPlaceholder: { id: `${address}.cityPlaceholder`, defaultMessage: "City" },
	countryLabel: { id: `${address}.countryLabel`, defaultMessage: "Country" },
	postalCode: { id: `${address}.postalCode`, defaultMessage: "Postal code" },
	zipCode: { id: `${address}.zipCode`, defaultMessage: "Zip code" },
	postCode: { id: `${address}.postCode`, defaultMessage: "Postcode" },
	eirCode: { id: `${address}.eirCode`, defaultMessage: "Eircode" },
	province: { id: `${address}.province`, defaultMessage: "Province" },
	state: { id: `${address}.state`, defaultMessage: "State" },
	county: { id: `${address}.county`, defaultMessage: "County" },
	region: { id: `${address}.region`, defaultMessage: "Region" },
	autocompleteLoadingA11YLabel: {
		id: `${address}.components.AddressAutocomplete.autocompleteLoadingA11YLabel`,
		defaultMessage: "Loading",
	},
	poweredBy: {
		id: `${address}.components.AddressAutocomplete.poweredBy`,
		defaultMessage: "Powered by Google",
	},
};
