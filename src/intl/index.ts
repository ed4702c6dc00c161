export { capitalize } from "./capitalize";
export { countryName, registerLocale } from "./countryNames";
export { commonMessages } from "./messages";
export { setPolyFills } from "./setPolyFills";
