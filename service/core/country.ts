import { type CountryCode, getCountries } from "libphonenumber-js/min";
import type { Fields } from "./types";

/** Node.js 20 has the zones as a property, newer versions as a method. */
type Region = Intl.Locale & { timeZones?: string[]; getTimeZones?: () => string[] };
function timeZonesOf(country: CountryCode): string[] {
	const region: Region = new Intl.Locale(`und-${country}`);
	return region.getTimeZones?.() ?? region.timeZones ?? [];
}

/** The same name for each of a zone's names, such as "Asia/Kolkata" and "Asia/Calcutta". */
const usualNameOf = (timeZone: string) =>
	new Intl.DateTimeFormat("en", { timeZone }).resolvedOptions().timeZone;

function countryIn(timeZone: string): CountryCode {
	const usualName = usualNameOf(timeZone);
	const hasTimeZone = (country: CountryCode) =>
		timeZonesOf(country).some((zone) => usualNameOf(zone) === usualName);
	return getCountries().find(hasTimeZone) ?? "US";
}

const EURO_COUNTRIES = "AT BE CY DE EE ES FI FR GR HR IE IT LT LU LV MT NL PT SI SK".split(" ");

function currencySymbolOf(country: CountryCode): string {
	if (EURO_COUNTRIES.includes(country)) return "€";
	if (country === "GB") return "£";
	return country === "IN" ? "₹" : "$";
}

function dateFormatOf(locale: string): string {
	const [firstPart] = new Intl.DateTimeFormat(locale).formatToParts();
	if (firstPart?.type === "day") return "%d/%m/%Y";
	return firstPart?.type === "year" ? "%Y-%m-%d" : "%b %d, %Y";
}

function timeFormatOf(locale: string): string {
	const { hour12 } = new Intl.DateTimeFormat(locale, { hour: "numeric" }).resolvedOptions();
	return hour12 ? "%l:%M%p" : "%H:%M";
}

/** The account's country and formats, for a phone in that time zone. Without a country it's the United States. */
export function countrySettingsOf(timeZone: string): Fields {
	const countryCode = countryIn(timeZone);
	const { language } = new Intl.Locale(`und-${countryCode}`).maximize();
	const locale = `${language}-${countryCode}`;
	return {
		country: new Intl.DisplayNames("en", { type: "region" }).of(countryCode),
		countryCode,
		localization: {
			currencySymbol: currencySymbolOf(countryCode),
			dateFormat: dateFormatOf(locale),
			timeFormat: timeFormatOf(locale),
		},
	};
}
