import { getProvinces } from "./provinces";

/** The address fields of a form. Any other fields are returned unchanged. */
export interface AddressValue {
	name?: string | null;
	street1?: string | null;
	street2?: string | null;
	city?: string | null;
	province?: string | null;
	postalCode?: string | null;
	country?: string | null;
	/** Only set while the address is the one that was picked. */
	latitude?: number | null;
	longitude?: number | null;
	placeId?: string | null;
}

export const TEXT_FIELDS = [
	"name",
	"street1",
	"street2",
	"city",
	"province",
	"postalCode",
	"country",
] as const;
export type AddressTextField = (typeof TEXT_FIELDS)[number];

export const LOCATION_FIELDS = ["latitude", "longitude", "placeId"] as const;

/** Whether the address is at another place once this field has changed. */
export const definesPlace = (field: AddressTextField): boolean =>
	field !== "name" && field !== "street2";

/** Returns the changes that remove an address's location. */
export function buildLocationRemoval(address: AddressValue): Partial<AddressValue> {
	const filledFields = LOCATION_FIELDS.filter((field) => address[field] != null);
	return Object.fromEntries(filledFields.map((field) => [field, undefined]));
}

/** "812 8th Street, Boise, Idaho, United States" has no fixed parts but the street and, last, the country. */
export function parseSuggestion(description: string) {
	const [street1 = "", ...otherParts] = description.split(", ");
	const city = otherParts.slice(0, Math.max(1, otherParts.length - 1)).join(", ");
	return { street1, city, province: "", postalCode: "" };
}

/** Whether a province has to be cleared because the country has changed. A typed one may exist in the new country. */
export function isProvinceOutdated(
	province: string,
	oldCountry: string,
	newCountry: string,
): boolean {
	const newProvinces = getProvinces(newCountry);
	if (newProvinces.length > 0) return !newProvinces.includes(province);
	return getProvinces(oldCountry).includes(province);
}
