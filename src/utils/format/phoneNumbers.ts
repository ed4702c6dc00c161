import { type CountryCode, parsePhoneNumberWithError } from "libphonenumber-js/min";

// Kept out of this folder's index: the phone number library is large, and few screens need it.

/** "+15551234567"; throws when the text isn't a phone number. */
export const e164PhoneFormat = (text: string, region: CountryCode = "US"): string =>
	parsePhoneNumberWithError(text, region).format("E.164");

/** "(555) 123-4567", in the format of the number's own country; throws when the text isn't a phone number. */
export const friendlyPhoneFormat = (text: string, region: CountryCode = "US"): string =>
	parsePhoneNumberWithError(text, region).formatNational();
