export { capitalize } from "./capitalize";
export { countryName, registerLocale } from "./countryNames";
export { inWords } from "./inWords";
export { loadedSpanish, loadSpanish } from "./loadSpanish";
export { commonMessages } from "./messages";
export { setPolyFills } from "./setPolyFills";
