let language = "en";
let names: Intl.DisplayNames | undefined;

/** Country names come in Spanish for "es" and in English for any other language. */
export function registerLocale(languageCode: string): void {
	const newLanguage = languageCode === "es" ? "es" : "en";
	if (newLanguage !== language) names = undefined;
	language = newLanguage;
}

/** The name of a country by its two letters, in the language registered last. */
export function countryName(code: string): string {
	names ??= new Intl.DisplayNames([language], { type: "region" });
	return names.of(code) ?? code;
}
