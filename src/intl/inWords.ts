import { capitalize } from "./capitalize";

/** A value of the service that the app has no text for: "BALANCE_CORRECTION" reads "Balance correction". */
export const inWords = (value: string): string =>
	capitalize(value.toLowerCase().replaceAll("_", " "));
