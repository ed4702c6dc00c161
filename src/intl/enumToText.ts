import { capitalize } from "./capitalize";

/** Makes an enum value readable for which the app has no text: "BALANCE_CORRECTION" becomes "Balance correction". */
export const enumToText = (value: string): string =>
	capitalize(value.toLowerCase().replaceAll("_", " "));
