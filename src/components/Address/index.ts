export { Address, type AddressProps, type AddressValue } from "./Address";
export { AddressAutocomplete } from "./AddressAutocomplete";
export { ProvinceInput } from "./ProvinceInput";
export { type ParsedPlace, parsePlaceSelection } from "./parsePlaceSelection";
export { getPostalCodeLabel, getProvinceLabel, USA_STATES } from "./provinces";
export { useCountriesAndProvinces } from "./useCountriesAndProvinces";
