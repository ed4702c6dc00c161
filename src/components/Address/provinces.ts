import type { MessageDescriptor } from "react-intl";
import { countryCodes } from "@/intl/countryCodes";
import { messages } from "./messages";

export const USA_STATES = [
	"Alabama",
	"Alaska",
	"Arizona",
	"Arkansas",
	"California",
	"Colorado",
	"Connecticut",
	"Delaware",
	"District of Columbia",
	"Florida",
	"Georgia",
	"Hawaii",
	"Idaho",
	"Illinois",
	"Indiana",
	"Iowa",
	"Kansas",
	"Kentucky",
	"Louisiana",
	"Maine",
	"Maryland",
	"Massachusetts",
	"Michigan",
	"Minnesota",
	"Mississippi",
	"Missouri",
	"Montana",
	"Nebraska",
	"Nevada",
	"New Hampshire",
	"New Jersey",
	"New Mexico",
	"New York",
	"North Carolina",
	"North Dakota",
	"Ohio",
	"Oklahoma",
	"Oregon",
	"Pennsylvania",
	"Rhode Island",
	"South Carolina",
	"South Dakota",
	"Tennessee",
	"Texas",
	"Utah",
	"Vermont",
	"Virginia",
	"Washington",
	"West Virginia",
	"Wisconsin",
	"Wyoming",
];

const CANADIAN_PROVINCES = [
	"Alberta",
	"British Columbia",
	"Manitoba",
	"New Brunswick",
	"Newfoundland and Labrador",
	"Northwest Territories",
	"Nova Scotia",
	"Nunavut",
	"Ontario",
	"Prince Edward Island",
	"Quebec",
	"Saskatchewan",
	"Yukon",
];

const getCountryCode = (country: string | undefined) => countryCodes().get(country ?? "") ?? "";

/** The provinces that a form offers. For other countries, the province is typed. */
export function getProvinces(country: string | undefined): readonly string[] {
	const code = getCountryCode(country);
	if (code === "CA") return CANADIAN_PROVINCES;
	return code === "US" ? USA_STATES : [];
}

interface CountryTerms {
	postalCode: MessageDescriptor;
	province: MessageDescriptor;
}

const DEFAULT_TERMS: CountryTerms = {
	postalCode: messages.postalCode,
	province: messages.province,
};
const TERMS_BY_COUNTRY_CODE: Partial<Record<string, CountryTerms>> = {
	US: { postalCode: messages.zipCode, province: messages.state },
	AU: { postalCode: messages.postCode, province: messages.state },
	GB: { postalCode: messages.postCode, province: messages.county },
	NZ: { postalCode: messages.postCode, province: messages.region },
	IE: { postalCode: messages.eirCode, province: messages.county },
};
const getTerms = (country: string | undefined) =>
	TERMS_BY_COUNTRY_CODE[getCountryCode(country)] ?? DEFAULT_TERMS;

/** The country's own term for it, as a message. */
export const getPostalCodeLabel = (country: string | undefined) => getTerms(country).postalCode;
export const getProvinceLabel = (country: string | undefined) => getTerms(country).province;
