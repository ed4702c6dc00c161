import { type CountryCode, parsePhoneNumberWithError } from "libphonenumber-js/min";

// Not part of this folder's index: the parser's tables are large, and few screens need them.

/** "+15551234567"; throws when the text is no phone number. */
export const e164PhoneFormat = (text: string, region: CountryCode = "US"): string =>
	parsePhoneNumberWithError(text, region).format("E.164");

/** "(555) 123-4567", as people of the number's own country write it; throws like the other. */
export const friendlyPhoneFormat = (text: string, region: CountryCode = "US"): string =>
	parsePhoneNumberWithError(text, region).formatNational();
