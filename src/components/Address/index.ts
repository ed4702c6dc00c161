export { Address, type AddressProps } from "./Address";
export { AddressAutocomplete } from "./AddressAutocomplete";
export type { AddressValue } from "./addressValue";
export { ProvinceInput } from "./ProvinceInput";
export { type ParsedPlace, parsePlaceSelection } from "./parsePlaceSelection";
export { getPostalCodeLabel, getProvinceLabel, USA_STATES } from "./provinces";
export { useCountriesAndProvinces } from "./useCountriesAndProvinces";
