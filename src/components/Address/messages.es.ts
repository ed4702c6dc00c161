const address = "components.Address";

export default {
	[`${address}.namePlaceholder`]: "Nombre de la propiedad",
	[`${address}.selectPlaceholder`]: "Seleccionar...",
	[`${address}.street1Placeholder`]: "Dirección de la propiedad",
	[`${address}.street2Placeholder`]: "Dirección, línea 2",
	[`${address}.cityPlaceholder`]: "Ciudad",
	[`${address}.countryLabel`]: "País",
	[`${address}.postalCode`]: "Código postal",
	[`${address}.zipCode`]: "Código postal",
	[`${address}.postCode`]: "Código postal",
	[`${address}.eirCode`]: "Eircode",
	[`${address}.province`]: "Provincia",
	[`${address}.state`]: "Estado",
	[`${address}.county`]: "Condado",
	[`${address}.region`]: "Región",
	[`${address}.components.AddressAutocomplete.autocompleteLoadingA11YLabel`]: "Cargando",
	[`${address}.components.AddressAutocomplete.poweredBy`]: "Con tecnología de Google",
};
