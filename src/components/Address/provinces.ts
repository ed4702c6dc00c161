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

const codeOf = (country: string | undefined) => countryCodes().get(country ?? "") ?? "";

/** The provinces that a form offers. For other countries, the province is typed. */
export function getProvinces(country: string | undefined): readonly string[] {
	const code = codeOf(country);
	if (code === "CA") return CANADIAN_PROVINCES;
	return code === "US" ? USA_STATES : [];
}

const labels: Record<
	string,
	readonly [postalCode: keyof typeof messages, province: keyof typeof messages]
> = {
	CA: ["postalCode", "province"],
	US: ["zipCode", "state"],
	AU: ["postCode", "state"],
	GB: ["postCode", "county"],
	NZ: ["postCode", "region"],
	IE: ["eirCode", "county"],
};
const labelsOf = (country: string | undefined) =>
	labels[codeOf(country)] ?? (["postalCode", "province"] as const);

/** The country's own term for it, as a message. */
export const getPostalCodeLabel = (country: string | undefined) => messages[labelsOf(country)[0]];
export const getProvinceLabel = (country: string | undefined) => messages[labelsOf(country)[1]];
