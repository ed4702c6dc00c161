import { IntlMessageFormat } from "intl-messageformat";
import { Platform } from "react-native";

const isMissing = (name: keyof typeof Intl) => typeof Intl[name] !== "function";

/** Installs the polyfills in this order, since each needs those before it. */
function installPolyfills() {
	if (isMissing("getCanonicalLocales"))
		require("@formatjs/intl-getcanonicallocales/polyfill-force.js");
	if (isMissing("Locale")) require("@formatjs/intl-locale/polyfill-force.js");
	if (isMissing("PluralRules")) require("@formatjs/intl-pluralrules/polyfill-force.js");
	// On iOS, the engine's own number formats can crash the app in `formatToParts`.
	if (Platform.OS === "ios") require("@formatjs/intl-numberformat/polyfill-force.js");
	if (isMissing("RelativeTimeFormat"))
		require("@formatjs/intl-relativetimeformat/polyfill-force.js");
	if (isMissing("DisplayNames")) require("@formatjs/intl-displaynames/polyfill-force.js");
	if (isMissing("ListFormat")) require("@formatjs/intl-listformat/polyfill-force.js");
	cacheResolvedLocales();
}

/**
 * Caches the locale that each text resolves. Otherwise Android builds a table of its 800 languages for each
 * text: 5 ms each on a cheap phone, half a second before the first screen.
 */
function cacheResolvedLocales() {
	const { resolveLocale } = IntlMessageFormat;
	const resolvedLocales = new Map<string, Intl.Locale | undefined>();
	IntlMessageFormat.resolveLocale = (locales) => {
		const key = String(locales);
		if (!resolvedLocales.has(key)) resolvedLocales.set(key, resolveLocale(locales));
		return resolvedLocales.get(key);
	};
}

const loadLocaleData = {
	en() {
		require("@formatjs/intl-pluralrules/locale-data/en.js");
		if (Platform.OS === "ios") require("@formatjs/intl-numberformat/locale-data/en.js");
		require("@formatjs/intl-relativetimeformat/locale-data/en.js");
		require("@formatjs/intl-displaynames/locale-data/en.js");
		require("@formatjs/intl-listformat/locale-data/en.js");
	},
	es() {
		require("@formatjs/intl-pluralrules/locale-data/es.js");
		if (Platform.OS === "ios") require("@formatjs/intl-numberformat/locale-data/es.js");
		require("@formatjs/intl-relativetimeformat/locale-data/es.js");
		require("@formatjs/intl-displaynames/locale-data/es.js");
		require("@formatjs/intl-listformat/locale-data/es.js");
	},
};

const loadedLanguages = new Set<string>();
function loadLanguage(language: keyof typeof loadLocaleData) {
	if (loadedLanguages.has(language)) return;
	if (loadedLanguages.size === 0) installPolyfills();
	loadedLanguages.add(language);
	loadLocaleData[language]();
}

/**
 * Installs the `Intl` polyfills that the phone needs, with data for English and, if asked for, Spanish ("es").
 * Repeated calls cost nothing.
 */
export function setPolyFills(languageCode: string): void {
	// Always, and first: countries are recognised by their English names, and amounts are stored as in English.
	loadLanguage("en");
	if (languageCode === "es") loadLanguage("es");
}
