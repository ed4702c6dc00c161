export { capitalize } from "./capitalize";
export { countryName, registerLocale } from "./countryNames";
export { enumToText } from "./enumToText";
export { getSpanishTexts, loadSpanish } from "./loadSpanish";
export { commonMessages } from "./messages";
export { setPolyFills } from "./setPolyFills";
